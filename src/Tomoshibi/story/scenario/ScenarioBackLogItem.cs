/*
 * Show replaces both texts together, so a copied line keeps nothing of its template's wording.
 */
namespace Tomoshibi;

/// <summary>One page in the backlog.</summary>
public sealed class ScenarioBackLogItem : Component
{
    public Text _TextName = null!;
    public Text _TextMessage = null!;

    public void Show(string name, string message) => (_TextName.Value, _TextMessage.Value) = (name, message);
}
