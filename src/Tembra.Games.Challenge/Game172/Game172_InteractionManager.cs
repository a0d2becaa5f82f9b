namespace Tembra.Games.Challenge.Game172;

/// <summary>An option, or the picture that is to be rhymed with, which says the question once more.</summary>
public sealed class Game172_InteractionManager : GameOption<Game172_ChallengeConOverrideScript>
{
    protected override void SubmitTap()
    {
        if (Owner != Game.RhymeOption)
            base.SubmitTap();
        else if (Game.Tcount == 0)
        {
            Game.Tcount = 1;
            Game.ReactionAfterRhymeOptTouch();
        }
    }
}
