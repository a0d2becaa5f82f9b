namespace Tembra.Games.Challenge.Game517;

/// <summary>The tap that chooses an option, or that hands the choice in with the green button.</summary>
public sealed class Game_517_InteractionManager : GameOption<Game_517_ChallengeCOntroller>
{
    private const double HighlightTime = 0.2;

    protected override void SubmitTap()
    {
        Game517MouseOverEffect();
        if (Owner != Game.Extra.greenButton)
            Game.CheckForMiddleOptionActivation(sequanceId);
        else if (Game.Extra.greenButtonIsActive)
        {
            Game.PauseTimeline();
            Game.CheckForCorrectAnswer(Game.newSeqId);
        }
    }

    /// <summary>Every tap lights the green button up for a moment.</summary>
    private void Game517MouseOverEffect()
    {
        var highlight = Game.Extra.greenButton.Highlight();
        highlight.Active = true;
        Game.After(HighlightTime, () => highlight.Active = false);
    }
}
