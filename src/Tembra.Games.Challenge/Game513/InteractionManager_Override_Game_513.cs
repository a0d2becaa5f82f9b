namespace Tembra.Games.Challenge.Game513;

/// <summary>A picture to be sorted. While it is dragged, the target on which it would land lights up.</summary>
public sealed class InteractionManager_Override_Game_513 : GameOption<ChallengeController_Game_513>
{
    private SceneObject? lit;

    protected override void OnUpdate()
    {
        // The host takes things as well, but does not light up.
        var highlight = shouldMove ? FindDropZone()?.Child(Parts.HighlightName) : null;
        if (highlight == lit)
            return;
        lit?.Active = false;
        lit = highlight;
        lit?.Active = true;
    }
}
