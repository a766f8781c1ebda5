namespace Tomoshibi;

public static class GameSort
{
    public enum OrderType { ASC, DESC }
}
