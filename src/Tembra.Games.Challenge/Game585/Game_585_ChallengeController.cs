namespace Tembra.Games.Challenge.Game585;

/// <summary>Whatever the child holds up to the flashlight changes its light, be it the right thing or not.</summary>
public sealed class Game_585_ChallengeController : ChallengeController
{
    /// <summary>The option that is a flashlight itself.</summary>
    public const int SecondLight = 1;

    /// <summary>Where that one is put, in place of the target.</summary>
    public static readonly Vector2 SecondLightPlace = new(5.14f, 1.9f);

    private const double TidyingTime = 1;
    private const double ReturnTime = 0.7;
    private const double SwitchDelay = 0.2;
    private const double LastLookTime = 0.8;

    /// <summary>By option.</summary>
    public required Sprite[] lightSprites;

    /// <summary>Where each option waits.</summary>
    public required Vector2[] options;

    /// <summary>What makes the second flashlight as large as the first.</summary>
    public required float secondLightScale;
    public required SceneObject flashLight1;
    public required SceneObject flashLight2;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries;

    public override void StartChallenge() =>
        Run(async () =>
        {
            SwitchBackLight();
            for (int index = 0; index < Options.Count; index++)
                MoveObjToInitialPosition(options[index], OptionObject(index));
            await WaitForSecondAsync(TidyingTime);
            base.StartChallenge();
        });

    protected override void OnIncorrectAnswerFinished() =>
        Run(async () =>
        {
            PauseTimeline();
            _ = Run(MoveObjToBInitialPosition);
            await WaitForSecondAsync(ReturnTime);
            base.OnIncorrectAnswerFinished();
        });

    public void SwitchLight(int lightId) =>
        (flashLight1.Picture().Sprite, flashLight2.Active) = (lightSprites[lightId], lightId == SecondLight);

    /// <summary>Nothing is held into the light any more.</summary>
    public void SwitchBackLight() => (flashLight1.Picture().Sprite, flashLight2.Active) = (LightArt.Plain, false);

    protected override void OnAnswer(Answer answer) => PauseTimeline();

    protected override void OnCorrect(Answer answer) => CheckForCorrectAnswerInOppTwoAndFour(answer.Index);

    protected override void PlaceOption(Answer answer) =>
        HoldUp(
            answer,
            () =>
            {
                PlayRewardAt(answer.Object.Position);
                Land(answer);
            }
        );

    protected override void SettleOption(Answer answer) => effectManagerInstance.ResetLayerOfOption(answer.Object);

    protected override async Task RefuseDrop(Answer answer)
    {
        HoldUp(answer);
        PlayWrongSound(answer);
        await WaitForSecondAsync(GivesUp ? LastLookTime : WrongDropDelay);
        if (GivesUp)
        {
            await MoveObjToBInitialPosition();
            await OnThirdMistake();
        }
        else
            JumpToSpecificTime(WrongDropTime(answer));
    }

    /// <summary>The right thing is held up, and the light shows why.</summary>
    protected override async Task ShowAnswer()
    {
        var (index, option) = Options.Index().First(entry => entry.Item.IsCorrect);
        var isThere = false;
        CheckForCorrectAnswerInOppTwoAndFour(index);
        HoldUp(TapAnswer(index, isCorrect: true) with { Target = option.targetObjData[0] }, () => isThere = true);
        await Wait.Until(() => isThere);
    }

    private static void MoveObjToInitialPosition(Vector2 pos, SceneObject objToMove)
    {
        objToMove.Scale = Vector2.One;
        objToMove.Require<TransformAnimation>().MoveTo(pos);
    }

    /// <summary>The fourth challenge asks for another thing than the one found in the second.</summary>
    private void CheckForCorrectAnswerInOppTwoAndFour(int optId)
    {
        if (ChallengeId == 2)
            challengeInfoHolder[3].optionInfoHolder[optId].interactionOptionData.isCorrect = false;
    }

    private void HoldUp(Answer answer, Action? then = null) =>
        TransformAnimation.Fly(
            answer.Object,
            answer.Index == SecondLight ? SecondLightPlace : answer.Target!.targetObject!.Position,
            withScaling: false,
            _ =>
            {
                if (answer.Index == SecondLight)
                    answer.Object.Scale = new Vector2(secondLightScale);
                SwitchLight(answer.Index);
                then?.Invoke();
            }
        );

    /// <summary>Takes the thing that was tried last out of the light again.</summary>
    private async Task MoveObjToBInitialPosition()
    {
        MoveObjToInitialPosition(options[ansId], OptionObject(ansId));
        effectManagerInstance.ResetLayerOfOption(OptionObject(ansId));
        await WaitForSecondAsync(SwitchDelay);
        SwitchBackLight();
    }
}
