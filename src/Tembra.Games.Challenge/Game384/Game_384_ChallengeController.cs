namespace Tembra.Games.Challenge.Game384;

/// <summary>
/// The child cuts a flower with one tap, picks it with another, and drags it into a vase. Only the drop can be right.
/// </summary>
public sealed class Game_384_ChallengeController : ChallengeController
{
    public const string Poof = "Poof";

    // The parts of a vase.
    public const string Puff = "Puff";
    public const string Flower = "Flower";

    // The values of tapCount.
    public const int Uncut = 0,
        Cut = 1,
        Picked = 2;
    private const double PoofTime = 0.6;
    private const double FadeTime = 0.5;
    private const float Dimmed = 0.5f;
    private const float PickingSpeed = 15;

    /// <summary>By challenge.</summary>
    public required FlowerData[] flowerData;
    public required float flowerRotateAngle;

    /// <summary>The flower in the child's hand. Its parent is the spot to which a picked one flies.</summary>
    public required SceneObject dummmyFlower;
    public required SceneObject twinkle;

    /// <summary>Takes the picked flower, and is put away with it so that it is never mistaken for a vase.</summary>
    public required SceneObject basket;
    public required AudioClip flowerCutSound;
    public required AudioClip flowerMoveSound;

    /// <summary>How far the challenge has come. A wrong tap raises it until its feedback ends.</summary>
    public int tapCount;

    private SceneObject? correctVase;
    private SceneObject? wrongParent;
    private bool isTapActive;

    public bool HoldsFlower => dummmyFlower.Picture().Sprite is not null;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { FeedbackDelay = 0.5 };

    private SceneObject[] RightFlowers => flowerData[ChallengeId - 1].FlowerTapList;

    public void TapFlower(SceneObject flower, int index)
    {
        if (tapCount >= Picked)
            return;

        isTapActive = true;
        if (tapCount == Uncut && RightFlowers.Contains(flower))
        {
            audioManagerInstance.PlayAudioClip(flowerCutSound);
            flower.Rotation += flowerRotateAngle;
        }
        else if (IsCut(flower))
        {
            (flower.Rotation, isTapActive) = (0, false);
            OnTapMoveFlower(flower, index);
        }
        else
        {
            OnWrongAnsFadeAllWrong(flower.Parent!.Parent!);
            CheckForCorrectAnswer(index);
        }
        tapCount++;
    }

    /// <summary>
    /// A flower can also be pulled off its bush and carried to its vase, whether or not it has been cut before.
    /// </summary>
    /// <returns>What is in the child's hand then; null for a wrong one, which stays where it is.</returns>
    public Game_384_InteractionManager? PullOff(SceneObject flower, int index)
    {
        if (!RightFlowers.Contains(flower))
        {
            TapFlower(flower, index);
            return null;
        }
        if (tapCount >= Picked)
            return null;
        (tapCount, isTapActive, flower.Opacity) = (Picked, false, 0);
        audioManagerInstance.PlayAudioClip(flowerCutSound);
        Hold(flower.Picture().Sprite);
        var held = dummmyFlower.Require<Game_384_InteractionManager>();
        held.TakeUp();
        return held;
    }

    public void OnWrongAnsOrSkipFadeFlower() =>
        FadeEach(flowerData.SelectMany(data => data.FlowerTapList), 1, FadeTime);

    /// <summary>A round that is given up ends with the flower in its vase, and no longer on its bush.</summary>
    public void FillRightVase()
    {
        OnNewChallengeOffFlower();
        Array.ForEach(RightFlowers, flower => flower.Active = false);
        correctVase = Options[0].targetObjData.Single(target => target.isCorrectTarget).targetObject!.Part(Flower);
        correctVase.Active = true;
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        OnNewChallengeOffFlower();
        correctVase?.Active = false;
        (tapCount, isTapActive) = (Uncut, false);
    }

    protected override void OnMistakeExplained(int challenge)
    {
        if (isTapActive)
        {
            OnWrongAnsFadeInAllWrong();
            tapCount--;
        }
    }

    public override void SkipAnimFinished() =>
        Run(async () =>
        {
            CloseOptions();
            foreach (var flower in RightFlowers.Where(IsCut))
            {
                Fade(flower, 0);
                await WaitForSecondAsync(FadeTime);
                flower.Active = false;
            }
            base.SkipAnimFinished();
        });

    /// <summary>The other bushes stay, with paler flowers.</summary>
    protected override void ClearMistakes() =>
        FadeEach(Options.Skip(1).Select(option => option.interactionObject).Except(RightFlowers), Dimmed, FadeTime);

    protected override bool IsCorrectTap(int index) => false;

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? base.FeedbackTime(answer) : Times.challangeFailedPromptTime;

    protected override void PlaceOption(Answer answer)
    {
        FillTarget(answer);
        OnNewChallengeOffFlower();
        (correctVase = answer.Target!.targetObject!.Part(Flower)).Active = true;
        CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
    }

    protected override Task FollowUpDrop(Answer answer) => PlayFeedbackAndHold(answer, 0.5);

    protected override async Task RefuseDrop(Answer answer)
    {
        var puff = answer.Target!.targetObject!.Part(Puff);
        puff.Active = true;
        puff.Require<Animator>().SetTrigger(Poof);
        SendHome(answer.Object, reopenInput: Rules.canClickDuringWrongAnswerPrompt);
        await WaitForSecondAsync(PoofTime);
        puff.Active = false;
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        if (GivesUp)
            await OnThirdMistake();
        else
            JumpToSpecificTime(WrongDropTime(answer));
    }

    private static bool IsCut(SceneObject flower) => flower.Rotation != 0;

    private void OnTapMoveFlower(SceneObject flower, int index)
    {
        audioManagerInstance.PlayAudioClip(flowerMoveSound);
        basket.Active = true;
        var flight = flower.Require<TransformAnimation>();
        flight.speed = PickingSpeed;
        flight.MoveTo(
            dummmyFlower.Parent!.Position,
            _ =>
            {
                (flower.Active, flower.LocalPosition) = (false, Vector2.Zero);
                uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(index, shouldStayVisible: false);
                Hold(flower.Picture().Sprite);
            }
        );
    }

    private void OnNewChallengeOffFlower() => Hold(null);

    private void Hold(Sprite? flower)
    {
        (dummmyFlower.Picture().Sprite, dummmyFlower.Picture().Color) = (flower, Color.White);
        basket.Active = twinkle.Active = dummmyFlower.Require<Collider>().Enabled = HoldsFlower;
        dummmyFlower.Require<Animator>().Enabled = HoldsFlower;
    }

    private void OnWrongAnsFadeAllWrong(SceneObject bunch)
    {
        wrongParent = bunch;
        FadeBunch(Dimmed);
    }

    private void OnWrongAnsFadeInAllWrong() => FadeBunch(1);

    private void FadeBunch(float alpha) =>
        FadeEach(wrongParent?.Children.SelectMany(place => place.Children) ?? [], alpha, FadeTime);
}

/// <summary>The flowers of a challenge's right bunch. Each stands in a place of its own under the bunch.</summary>
public sealed record FlowerData(SceneObject[] FlowerTapList);
