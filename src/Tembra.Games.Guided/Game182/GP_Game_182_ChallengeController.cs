namespace Tembra.Games.Guided.Game182;

/// <summary>
/// Each challenge fills the next place of a row. The child's first is helped by a hand and a beckoning option.
/// </summary>
public sealed class GP_Game_182_ChallengeController : GuidedDragController
{
    public const int RockedOption = 1;
    private const double HandTime = 0.2;
    private const double GlideTime = 0.3;

    /// <summary>Lies in a parent whose animator moves it.</summary>
    public required SceneObject tutorialHand;

    public enum Instruction
    {
        HideHand = 1,
        ShowHand,
        StartOption,
        StopOption,
    }

    public override PlayRules PlayRules { get; } = PlayRules.GuidedDrag with { DemoOption = 0 };

    public void SwitchMouth() => SwitchToSecondMouthResolver();

    public void TutHandControl(Instruction instruction)
    {
        if (instruction is Instruction.StartOption or Instruction.StopOption)
            Beckon(OptionObject(RockedOption), instruction == Instruction.StartOption);
        else if (ChallengeId == HintedChallenge)
        {
            Fade(tutorialHand, instruction == Instruction.ShowHand ? 1 : 0, HandTime);
            tutorialHand.Parent!.Require<Animator>().Enabled = instruction == Instruction.ShowHand;
        }
    }

    /// <summary>Starts or stills the motion of an option's holder, in the challenge that has the hint.</summary>
    public void Beckon(SceneObject option, bool isOn)
    {
        if (ChallengeId != HintedChallenge || option.Parent?.Get<Animator>() is not { } motion)
            return;
        motion.Enabled = isOn;
        if (!isOn)
            motion.Reset();
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        EndHint();
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (IsDemonstrating)
            Opp1SparkleAndSound();
        TutHandControl(Instruction.StartOption);
        TutHandControl(Instruction.ShowHand);
    }

    protected override void OnAnswer(Answer answer) => EndHint();

    protected override Task MissTargets(Answer answer)
    {
        Beckon(answer.Object, isOn: true);
        return base.MissTargets(answer);
    }

    protected override void CarryToTarget(Answer answer) => GlideOntoPicture(answer, GlideTime);

    protected override void OnLost(int challenge) => EndHint();

    /// <summary>The next number is asked for after this one, so it stays on its car.</summary>
    protected override void ClearOptions() => FadeAllOptions(SkipFadeTime);

    protected override Task ShowAnswer()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            MoveObject(option.interactionObject, option.targetObjData[ChallengeId - 1].spriteObject!);
        return WaitForSecondAsync(FadeSpeed);
    }

    private void EndHint()
    {
        TutHandControl(Instruction.HideHand);
        TutHandControl(Instruction.StopOption);
    }

    private static void MoveObject(SceneObject objToMove, SceneObject targetObject) =>
        TransformAnimation.Fly(
            objToMove,
            targetObject.Position,
            withScaling: false,
            moved => (targetObject.Active, moved.Active) = (true, false)
        );
}
