namespace Tembra.Games.Guided.Sets.PressedPictures;

/// <summary>
/// Each option is a frame, and the picture in it takes the presses and wiggles. The child may answer as soon as the
/// question is out, while the timeline plays on.
/// </summary>
public abstract class PressedPictureController : GuidedController
{
    private static readonly PlayRules PressedPictureRules = PlayRules.PassedByTap with
    {
        Cheer = Cheer.Reward,
        HintedOption = 1,
        HintMoments = HintMoments.AfterPrompt | HintMoments.AfterWrongAnswer,
        QuestionRunsOn = true,
        RevealTime = 0.8,
    };

    public override PlayRules PlayRules => PressedPictureRules;

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Part(OptionPart.Picture);

    protected override void OnCorrect(Answer answer) => PressOn(WiggleTarget(answer.Index)!);
}
