namespace Tembra.Games.Sets.Storeys;

/// <summary>
/// The games in front of a building. The options open while the host speaks on, a right answer's feedback waits for
/// its reward, and a wrong one's holder wiggles.
/// </summary>
public abstract class StoreysController : ChallengeTapController
{
    public required List<SceneObject> fifthFloorWindows;
    public required CurvePulse pulse;

    protected static readonly PlayRules StoreysRules = PlayRules.RewardAndSound with
    {
        CorrectHold = PlayRules.UsualHold,
        WrongWiggle = WiggleMoment.BeforeJump,
    };

    public override PlayRules PlayRules => StoreysRules;
    protected abstract FigureMaterial[] Figures { get; }

    public void ToggleFifthFloorWindows() => fifthFloorWindows.ForEach(window => window.Active = true);

    public void FadeAvatarAndHost(bool fadeout) => FigureMaterial.Fade(this, fadeout, Figures);

    public override void QuestionFinished()
    {
        AcceptOptionInput();
        FadeInAllOptionSprites();
    }

    public override void WiggleOption(SceneObject objToWiggle)
    {
        if (wrongAnsGivenCount < WrongAnswerLimit)
            WiggleAsWrong(objToWiggle.Parent);
    }

    protected override void OnAnswer(Answer answer) => pulse.TerminatePulse();
}
