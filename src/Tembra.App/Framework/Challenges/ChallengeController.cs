namespace Tembra.App.Framework.Challenges;

/// <summary>
/// The challenge logic of a game, and the class that games derive from. How a game plays is told by its
/// <see cref="PlayRules"/>; what it shows besides, by overriding <c>OnCorrect</c> and its like.
/// </summary>
public partial class ChallengeController : Component
{
    /// <summary>Keep it in a field: it is asked for all the time.</summary>
    public virtual PlayRules PlayRules => PlayRules.Plain;
}
