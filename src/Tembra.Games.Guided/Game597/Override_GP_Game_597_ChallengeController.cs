namespace Tembra.Games.Guided.Game597;

/// <summary>A right answer, which has no sound, shows a green frame of its own. The second option is the one that rocks.</summary>
public sealed class Override_GP_Game_597_ChallengeController : GuidedController
{
    /// <summary>By option.</summary>
    public new required SceneObject[] greenFrame;

    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            Cheer = Cheer.Reward,
            HintedOption = 1,
        };

    public void FadeInOptions()
    {
        foreach (var picture in Options.SelectMany(option => option.FadingSprites()))
            Blank(picture);
        FadeEverySprite(Options, 1, FadeSpeed);
    }

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();

    public void UpdateFrameSprite(int index) => greenFrame[index].Active = true;

    protected override void ResetOptions(int challenge)
    {
        base.ResetOptions(challenge);
        foreach (var frame in greenFrame)
            frame.Active = false;
    }

    protected override void OnCorrect(Answer answer) => UpdateFrameSprite(answer.Index);
}
