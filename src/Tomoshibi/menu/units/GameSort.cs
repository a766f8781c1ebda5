namespace Tomoshibi;

/// <summary>The directions that all menu lists can be sorted in.</summary>
public static class GameSort
{
    public enum OrderType { ASC, DESC }
}
