using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game565;

/// <summary>The question plays on into its prompt, while taps are taken already. It is the whole frames that rock.</summary>
public sealed class Override_GP_Game_565_ChallengeController : FullMarksController
{
    private const double RevealTime = 0.8;

    public override int? HintedOption => 0;

    public override PlayRules PlayRules { get; } = PlayRules.FullMarks with { Cheer = Cheer.Reward };
    protected override HintMoments HintMoments => HintMoments.AfterPrompt | HintMoments.AfterWrongAnswer;

    public override void QuestionFinished()
    {
        StaticGameValues.StampTouch();
        AcceptOptionInput();
    }

    public void FadeInOptions()
    {
        foreach (var picture in Options.SelectMany(option => option.FadingSprites()))
        {
            Blank(picture);
            Fade(picture, 1, RevealTime);
        }
    }

    public void Wiggle(int optionIndex) => OptionWiggle(optionIndex);

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();
}
