namespace Tembra.Games.Challenge.Game098;

/// <summary>Every release goes to the drop check, even one over nothing.</summary>
public sealed class Game_098_Refresh_InteractionManager : InteractionManager
{
    protected override void Drop(SceneObject? zone) =>
        challengeControllerInstance.CheckForDDCorrectAnswer(Owner, zone, sequanceId);
}
