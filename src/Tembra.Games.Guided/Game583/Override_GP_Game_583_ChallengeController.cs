using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Game573;

namespace Tembra.Games.Guided.Game583;

/// <summary>Coloured frames with a brisk hint. A signal enlarges the right answer.</summary>
public sealed class Override_GP_Game_583_ChallengeController : FrameSwitchController
{
    private const float Enlarged = 1.1f;

    public Sprite? GreenSprite;
    public Sprite? YellowSprite;
    public Sprite? PurpleSprite;
    public Sprite? RedSprite;

    protected override Sprite? RightFrame => GreenSprite;

    protected override int? RevealStopsAt => 3;

    protected override double RockTime => 0.65;

    protected override bool AnswerStopsWiggle => true;

    protected override bool PressesInFirstChallenge => false;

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

    public static void EnlargeCorrectOption(SceneObject optionObj) => optionObj.Scale = new Vector2(Enlarged);
}
