namespace Tembra.Games.Challenge.Game172;

/// <summary>An option, or the picture that is to be rhymed with, which says the question once more.</summary>
public sealed class Game172_InteractionManager : GameOption<Game172_ChallengeConOverrideScript>
{
    /// <summary>The picture may also be pulled to its rhyme.</summary>
    public override void Release()
    {
        base.Release();
        if (
            Owner == Game.RhymeOption
            && Game.Options.FirstOrDefault(option => option.IsCorrect) is { } rhyme
            && rhyme.interactionObject.IsPulledOnto()
        )
            rhyme.interactionObject.Require<Game172_InteractionManager>().Tap();
    }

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
