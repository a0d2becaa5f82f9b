namespace Tembra.Games.Guided.Game565;

/// <summary>The question plays on into its prompt, while taps are taken already. It is the whole frames that rock.</summary>
public sealed class Override_GP_Game_565_ChallengeController : GuidedController
{
    private const double RevealTime = 0.8;

    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            Cheer = Cheer.Reward,
            HintedOption = 0,
            HintMoments = HintMoments.AfterPrompt | HintMoments.AfterWrongAnswer,
            QuestionRunsOn = true,
        };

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
