using Tembra.Games.Sets.Holes;

namespace Tembra.Games.Sets.Chicks;

/// <summary>
/// One challenge's pattern, and by option its outline and what is said when it is put in the wrong place.
/// </summary>
public sealed record Game_186_ChallengeData(
    double[] objwiseIncorrectTime,
    Sprite[] OutlineSprite,
    Sprite[] bottomLineSprites
);

/// <summary>
/// The child copies a row of chicks and pulls a handle. In the first two challenges of guided practice the holes open
/// one by one instead, and each chick is confirmed or sent back at once.
/// </summary>
public sealed class Game_186_ChallengeController : HoleRowController
{
    public const int GuidedChallenges = 2;

    /// <summary>For so many positions of the first guided challenge only the right chick can be taken.</summary>
    public const int LedPositions = 3;

    // By position.
    public required SceneObject[] BottomLineObject;
    public required SceneObject[] optOutline;
    public required SceneObject[] Shadow;

    /// <summary>By challenge.</summary>
    public required Game_186_ChallengeData[] ChallengeData;

    public required SceneObject chickPrefab;
    public required SceneObject Hen;
    public required AudioClip henStandClip;

    /// <summary>Its parent's animator pulls it, and its grandparent's brings it in and out.</summary>
    public required SceneObject HandleObj;

    // For guided practice: the prompts of the led positions, and by challenge the reaction to a chick.
    public double[] opp1PromptTime = [];
    public double opp2Prompttime;
    public double[] objdraggedTime = [];

    /// <summary>The next position of a guided challenge.</summary>
    public int objDarggedCount;

    /// <summary>How often the next position of a guided challenge has been given a wrong chick.</summary>
    private int mistakesHere;

    /// <summary>How many chicks the last pull found misplaced. They go home while that is explained.</summary>
    private int wrongCount;
    private bool isHandlePartActive;

    /// <summary>The challenge is answered or skipped, so the handle opens input no more.</summary>
    private bool iscorrect;

    public override bool IsButtonIn => isHandlePartActive;

    protected override SceneObject Template => chickPrefab;

    /// <summary>There are too many rows to find the right one by chance, also where an idle child is helped.</summary>
    protected override bool GivesUp => base.GivesUp || wrongAnsGivenCount >= 3 * WrongAnswerLimit;

    private bool IsGuided => Rules.IsGuidedPractice && ChallengeId <= GuidedChallenges;
    private bool IsLed => IsGuided && ChallengeId == 1 && objDarggedCount < LedPositions;
    private Game_186_ChallengeData Pattern => ChallengeData[ChallengeId - 1];
    private int[] Misplaced => [.. Enumerable.Range(0, holes.Length).Where(IsMisplaced)];

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        foreach (var (position, sprite) in Pattern.bottomLineSprites.Index())
        {
            var picture = BottomLineObject[position].Picture();
            (picture.Sprite, picture.Alpha, holes[position].Active) = (sprite, 1, true);
            holes[position].Require<Collider>().Enabled = !IsGuided;
            Shadow[position].Unseen();
        }
    }

    public override void StartChallenge() =>
        Run(async () =>
        {
            (iscorrect, objDarggedCount, mistakesHere) = (false, 0, 0);
            uniChallengeViewInstance.InitNextChallenge();
            JumpToSpecificTime(Times.challangeStartTime);
            Hen.Require<Animator>().SetTrigger("Hen_Stand");
            await WaitForSecondAsync(1.5);
            audioManagerInstance.PlayAudioClip(objFadeInclip);
            if (IsGuided)
                OppObjActivateDeactivate();
            else
                FadeInAllOptionSprites();
        });

    public override void FadeOptionObject(float fadeValue)
    {
        foreach (
            var chick in Options
                .Select(option => option.interactionObject)
                .Where(chick => !IsLed || chick.Require<Collider>().Enabled)
        )
            chick.Picture().Alpha = fadeValue;
    }

    public void OppObjActivateDeactivate()
    {
        foreach (var (index, option) in Options.Index())
        {
            var isOffered = option.interactionObject.Require<Collider>().Enabled =
                !IsLed || index == OptionFor(objDarggedCount);
            Fade(option.interactionObject, isOffered ? 1 : Dimmed, Beat);
        }
        Shadow[objDarggedCount].Picture().Alpha = 1;
    }

    public void outlineActive()
    {
        var outline = optOutline[objDarggedCount];
        (outline.Picture().Sprite, outline.Active) = (Pattern.OutlineSprite[OptionFor(objDarggedCount)], true);
        holes[objDarggedCount].Require<Collider>().Enabled = true;
    }

    public void JumpToNextPart()
    {
        timeLineControllerInstance.Pause();
        WaitForAnswer();
        outlineActive();
        if (mistakesHere >= WrongAnswerLimit)
            PlaceNextChick();
    }

    /// <summary>Whether that position holds its chick.</summary>
    public bool IsSettled(int position) => patternTracker[position] != 0 && !IsMisplaced(position);

    public void shadowDeactivate() => Array.ForEach(Shadow, shadow => shadow.Picture().Alpha = 0.4f);

    public void CheckChickObject(int sequenceId, SceneObject tresureObj)
    {
        if (HoleUnder(tresureObj) is not (var hole and not NoHole))
        {
            Discard(tresureObj);
            return;
        }
        Place(hole, sequenceId, tresureObj);
        AcceptOptionInput();
        if (IsGuided)
        {
            optOutline[hole].Active =
                holes[hole].Require<Collider>().Enabled =
                tresureObj.Figure().Require<Collider>().Enabled =
                    false;
            SetVariablesBeforeAnswerCheck();
            JumpToSpecificTime(objdraggedTime[ChallengeId - 1]);
            return;
        }
        Poof(tresureObj.Position, isSlow: true);
        if (IsRowFull && !isHandlePartActive)
            OfferHandle();
    }

    /// <summary>Confirms the chick that was placed last in a guided challenge, or sends it back.</summary>
    public void objdraggedCheck()
    {
        SetVariablesBeforeAnswerCheck();
        if (IsMisplaced(objDarggedCount))
        {
            mistakesHere++;
            incorrectDragReation(objDarggedCount);
            return;
        }
        mistakesHere = 0;
        if (++objDarggedCount == holes.Length)
        {
            OfferHandle();
            return;
        }
        OppObjActivateDeactivate();
        if (objDarggedCount <= (ChallengeId == 1 ? LedPositions : 1))
            GPGamePlayMessagePrompt();
        else
            JumpToNextPart();
    }

    public void GPGamePlayMessagePrompt() =>
        JumpToSpecificTime(
            IsLed ? opp1PromptTime[objDarggedCount]
            : IsGuided && ChallengeId == GuidedChallenges && objDarggedCount == 0 ? opp2Prompttime
            : Times.challangePromptTime
        );

    public override void PlayHostCharacterPrompt()
    {
        if (isHandlePartActive)
            PlayMessagePrompt();
        else
            GPGamePlayMessagePrompt();
    }

    /// <summary>Puts the right chick into the next hole for a child who is idle or stuck.</summary>
    public void moveObjectInSkip() =>
        Run(async () =>
        {
            var index = OptionFor(objDarggedCount);
            var option = OptionObject(index);
            Fade(option, Dimmed, Beat);
            var ChickObjects = InstantiateObj(option.Position, option.Picture().Sprite);
            MoveObjToTarPosition(holes[objDarggedCount].Position, ChickObjects);
            await WaitForSecondAsync(1);
            CheckChickObject(index, ChickObjects);
        });

    public void CheckPattern() =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            timeLineControllerInstance.Pause();
            HandleObj.Parent!.Require<Animator>().SetTrigger("HandlePull");
            await WaitForSecondAsync(1);
            wrongCount = Misplaced.Length;
            if (wrongCount > 0)
                wrongAnsGivenCount++;
            await OnHandleClick();
        });

    public void IncorrectAnsReaction() => Array.ForEach(Misplaced, SendBack);

    protected override void OnMistakeExplained(int challenge) => wrongCount = 0;

    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            PauseTimeline();
            ClearRow();
            await WaitForSecondAsync(Beat);
            audioManagerInstance.PlayAudioClip(henStandClip);
            await WaitForSecondAsync(1);
            base.CorrectAnswerFinished();
        });

    protected override void OnLost(int challenge)
    {
        iscorrect = true;
        SendButtonOut();
    }

    protected override void OnQuestionClearing(int challenge) =>
        Array.ForEach(BottomLineObject, picture => picture.Unseen());

    protected override void OnChallengeEnding(int challenge) => ClearRow();

    protected override void OnCreate()
    {
        base.OnCreate();
        Hen.Require<Animator>().SetTrigger("Hen_SitIdle");
    }

    protected override void PlayIdlePrompt() => PlayHostCharacterPrompt();

    protected override void TimeOut()
    {
        if (!IsGuided || isHandlePartActive)
            base.TimeOut();
        else
            PlaceNextChick();
    }

    protected override async Task MoveButton(bool comesIn)
    {
        CloseOptions();
        (isHandlePartActive, HandleObj.Active) = (comesIn, true);
        HandleObj.Require<Collider>().Enabled = false;
        if (comesIn)
        {
            await Delay(Beat);
            audioManagerInstance.PlayAudioClip(buttonInOutClip);
        }
        else
            timeLineControllerInstance.Pause();
        HandleObj.Parent!.Parent!.Require<Animator>().SetTrigger(comesIn ? "HandleIn" : "HandleOut");
        await Delay(1);
        HandleObj.Require<Collider>().Enabled = comesIn;
        if (!iscorrect && wrongCount == 0)
            AcceptOptionInput();
    }

    private static void MoveObjToTarPosition(Vector2 pos, SceneObject objToMove) =>
        objToMove.Require<TransformAnimation>().MoveTo(pos);

    protected override int OptionFor(int position) =>
        Options
            .ToList()
            .FindLastIndex(option =>
                option.interactionObject.Picture().Sprite == BottomLineObject[position].Picture().Sprite
            );

    private void PlaceNextChick()
    {
        SetVariablesBeforeAnswerCheck();
        moveObjectInSkip();
        promptOnce = false;
    }

    private void OfferHandle()
    {
        PlayGoldButtonInOutAnimation(true);
        AskForButton();
    }

    private async Task OnHandleClick()
    {
        iscorrect = wrongCount == 0;
        if (!iscorrect && GivesUp)
        {
            wrongCount = 0;
            await OnThirdMistake();
            return;
        }
        audioManagerInstance.PlaySfxAudios(iscorrect);
        if (iscorrect)
        {
            PlayAvatarAnimation(StageCharacter.Celebration);
            await WaitForSecondAsync(Beat);
            CountCorrectAnswer(TapAnswer(0, isCorrect: true));
            FadeAllOptions(Beat);
        }
        wrongSelectedOnce |= !iscorrect;
        SendButtonOut();
        QuestionAnswerResult(ChallengeId, iscorrect ? ChallengeRecorder.Right : ChallengeRecorder.Wrong, "1");
        JumpToSpecificTime((iscorrect ? correctTime : incorrectPromptTime)[ChallengeId - 1]);
    }

    private void incorrectDragReation(int position)
    {
        JumpToSpecificTime(Pattern.objwiseIncorrectTime[patternTracker[position] - 1]);
        SendBack(position);
    }

    private void SendBack(int position)
    {
        Fade(CopyIn(position).Figure(), 0, Beat);
        Empty(position);
    }

    /// <summary>Chicks that the ending keeps stay in their nests.</summary>
    private void ClearRow()
    {
        ManageOptionColliderActivation(false);
        if (!Challenge.keepsQuestion)
            ClearHoles();
        FadeAllOptions(Beat);
    }
}
