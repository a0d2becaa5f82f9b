using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Game573;

namespace Tembra.Games.Guided.Game589;

/// <summary>Coloured frames that the timeline reveals, with big options last.</summary>
public sealed class Override_GP_Game_589_ChallengeController : FrameSwitchController
{
    public Sprite? GreenSprite;
    public Sprite? YellowSprite;
    public Sprite? PurpleSprite;
    public Sprite? RedSprite;

    protected override Sprite? RightFrame => GreenSprite;

    protected virtual bool PressesInFirstChallenge => true;

    protected override void OnOptionsShown(int challenge)
    {
        if (new[] { YellowSprite, PurpleSprite, RedSprite }.ElementAtOrDefault(challenge - 1) is { } frame)
            SwitchFrames(frame);
    }

    protected override void OnAnswer(Answer answer)
    {
        base.OnAnswer(answer);

        // Where every tap dips its option, a second dip would leave it small.
        if (PressesInFirstChallenge && answer.Challenge == 1 && !effectManagerInstance.isMouseOverEffect)
            StartRoutine(() => VisualEffetManager.MouseOverEffect(answer.Object));
    }
}
