/*
 * Runs rounds in which the child fills a row of holes, and judges the row by whether it repeats,
 * not against one fixed answer. A dropped treasure passes through CheckTresureObject and Bury; a
 * full row makes OfferButton bring in the gold button, whose tap runs Judge. Judge stores its
 * verdict in challengeCompleted and jumps to the right or wrong section, unless the round is given
 * up. After a right answer the beach is packed up before the base class goes on. StartChallenge
 * resets the flags that limit the spoken button prompt and the star to their moments in a round.
 */
using System.Diagnostics.CodeAnalysis;
using Tembra.Games.Sets.Holes;

namespace Tembra.Games.Sets.Treasure;

/// <summary>The child makes up a pattern of treasures. The gold button accepts any row that repeats.</summary>
public class Game_183_ChallengeController : HoleRowController
{
    /// <summary>
    /// The names of these triggers are also the names of the clips in TreasureArt, so both sides
    /// have to use the constants.
    /// </summary>
    public const string ChestOpen = "ChestOpen";
    public const string ChestClose = "ChestClose";
    public const string ButtonShow = "ButtonShow";
    public const string ButtonHide = "ButtonHide";
    private const int Coins = 30;
    private const int CoinsAtOnce = 6;
    private const double CoinLife = 3;
    private const double CoinUpTime = 0.9;
    private const double CoinOutTime = 0.4;

    /// <summary>By hole, its drop area.</summary>
    public required SceneObject[] holesParent;

    /// <summary>By challenge, what the star panel plays.</summary>
    public required double[] incorrectPromptTwo;

    public required SceneObject tresurePrefab;
    public required SceneObject sovi;

    /// <summary>Its grandparent's animator shows and hides it.</summary>
    public required SwitchedButton goldCheck;

    public required SceneObject puffParent;
    public required Animator tresureBoxAnimator;
    public required AudioClip chestOpenClip;
    public required SceneObject endGameCoins;
    public required SceneObject endGameCoinTarget;
    public required float endGameCoinScale;

    public bool isGreenButtonPartActive;

    private bool buttonPromptPlayedOnce;

    /// <summary>The star panel may be used.</summary>
    private bool wronPromptPlayedOnce;

    /// <summary>
    /// The starts of the sections are copied as plain numbers, so these arrays do not follow a
    /// section whose start changes afterwards.
    /// </summary>
    [SetsRequiredMembers]
    public Game_183_ChallengeController(TreasureBeach beach)
    {
        static double[] StartsOf(IEnumerable<Section> sections) => [.. sections.Select(section => section.Start)];
        (holes, holesParent, tresurePrefab, poofAnimObj) = (beach.Holes, beach.DropAreas, beach.Treasure, beach.Poof);
        (sovi, goldCheck, tresureBoxAnimator, puffParent) = (beach.Host, beach.Button, beach.Chest, beach.Puffs);
        (endGameCoins, endGameCoinTarget, endGameCoinScale) = (beach.Coin, beach.Fountain, 0.7f);
        (buttonPromptTime, correctTime) = (StartsOf(beach.ButtonPrompts), StartsOf(beach.RightAnswers));
        (incorrectPromptTime, incorrectPromptTwo) = (StartsOf(beach.WrongAnswers), StartsOf(beach.Examples));
        (objFadeInclip, objPlacedClip, objPickupClip) = (Sounds.Magic, Sounds.Drop, Sounds.PickUp);
        (buttonInOutClip, chestOpenClip) = (Sounds.Whoosh, Sounds.Knock);
    }

    public override bool HasAllCorrectAnswers => challengeCompleted;
    /// <summary>
    /// True from the moment the button begins to come in, before it can be tapped, which keeps
    /// OfferButton from sending it in twice.
    /// </summary>
    public override bool IsButtonIn => isGreenButtonPartActive;

    protected override SceneObject Template => tresurePrefab;
    protected override SceneObject[] DropAreas => holesParent;
    protected override bool LiesRightly => IsRowFull && CheckFromAllPossiblePatterns();

    /// <summary>Whether the child gets longer to think while the gold button is in.</summary>
    protected virtual bool WaitsLongerForButton => true;

    /// <summary>
    /// Whether a row repeats a unit of two or more kinds at least twice. It may end with a part of the unit.
    /// </summary>
    public static bool IsPattern(int[] row) =>
        Enumerable
            .Range(2, Math.Max(0, row.Length / 2 - 1))
            .Any(length => row[..length].Distinct().Count() > 1 && row[length..].SequenceEqual(row[..^length]));

    /// <summary>
    /// For the row 1 2 1 2 1 only a unit of length 2 is tried: the row without its first two, 1 2
    /// 1, equals the row without its last two, so it passes. 1 1 1 1 fails for having one kind, and
    /// a row shorter than four has no length to try.
    /// </summary>
    public bool CheckFromAllPossiblePatterns() => IsPattern(patternTracker);

    public void SetWrongPromptPlayedStatus(bool toggle) => wronPromptPlayedOnce = toggle;

    /// <summary>
    /// It can only switch the collider on. The flag must be set before this call, or the star stays
    /// as it was.
    /// </summary>
    public void ActivateStarPanelCollider(SceneObject starPanel) =>
        starPanel.Require<Collider>().Enabled |= wronPromptPlayedOnce;

    public void OnStarPanelClick(SceneObject panel)
    {
        if (!wronPromptPlayedOnce || !StaticGameValues.CanClickGameOptions)
            return;
        // Challenges count from 1 and the array from 0, so challenge 3 reads entry 2.
        JumpToSpecificTime(incorrectPromptTwo[ChallengeId - 1]);
        // One tap uses the star up. The signal after a wrong answer makes it tappable again.
        panel.Require<Collider>().Enabled = false;
    }

    public void OpenChest()
    {
        audioManagerInstance.PlayAudioClip(chestOpenClip);
        puffParent.Active = true;
        tresureBoxAnimator.SetTrigger(ChestOpen);
        After(1, () => puffParent.Active = false);
    }

    public override void StartChallenge() =>
        Run(async () =>
        {
            // The spoken button prompt is due again in the new round, and the star needs a new
            // wrong answer.
            buttonPromptPlayedOnce = wronPromptPlayedOnce = false;
            SetIdleLimits(areLong: false);
            OnChallengeStarting(ChallengeId);
            uniChallengeViewInstance.InitNextChallenge();
            // For the first round the chest is opened by the signal after the intro, which
            // TreasureBeach.Direct sets up.
            if (ChallengeId > 1)
                OpenChest();
            if (effectManagerInstance.shouldOptionsFadeInOnStart)
            {
                audioManagerInstance.PlayAudioClip(objFadeInclip);
                FadeInAllOptionSprites();
                // The question waits for the fade, so that it does not start over treasures that
                // are still appearing.
                await WaitForSecondAsync(FadeSpeed);
            }
            JumpToSpecificTime(Times.challangeStartTime);
        });

    /// <summary>A new treasure has been let go.</summary>
    public virtual void CheckTresureObject(int sequenceId, SceneObject tresureObj)
    {
        // A treasure that missed the holes has already been discarded by Bury, so the row is
        // unchanged and there is nothing to offer.
        if (!Bury(sequenceId, tresureObj))
            return;
        StopPulses();
        OfferButton();
    }

    /// <summary>Puts a treasure into the hole that it is over, and says whether there was one.</summary>
    public bool Bury(int option, SceneObject treasure)
    {
        // The negated pattern gives the hole a name only where it is not NoHole, so the code after
        // this branch can use it.
        if (HoleUnder(treasure) is not (var hole and not NoHole))
        {
            Discard(treasure);
            return false;
        }
        Place(hole, option, treasure);
        Poof(treasure.Position, isSlow: true);
        AcceptOptionInput();
        return true;
    }

    public void OnGoldButtonClick()
    {
        // The row is checked at the tap itself, whatever it was when the button came in.
        if (StaticGameValues.CanClickGameOptions && IsRowFull)
            Run(Judge);
    }

    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            // The timeline stands still while the beach is packed up, and the base class takes
            // over only when that is done.
            PauseTimeline();
            audioManagerInstance.PlayAudioClip(objFadeInclip);
            await PackUp(chestOpenClip);
            base.CorrectAnswerFinished();
        });

    protected override void ClearOptions() => Run(() => PackUp(lidSound: null));

    public void SpawnEndGameObject() =>
        Run(async () =>
        {
            for (var index = 0; index < Coins; index++)
            {
                var coin = endGameCoins.Clone(endGameCoinTarget);
                coin.Position =
                    endGameCoinTarget.Position + new Vector2(Chance.Range(-2, 2), Chance.Range(-0.5f, 0.5f));
                (coin.Scale, coin.Active) = (new Vector2(endGameCoinScale), true);
                var body = coin.Require<RigidBody>();
                // The upward part grows with the mass, so a heavier coin rises as fast; the
                // sideways part does not.
                body.AddForce(100 * new Vector2(Chance.Range(-2.5f, 2.5f), 10 * body.Mass));
                // They are gone before they fall on what was made.
                _ = coin.FadeTo(0, CoinOutTime).After(CoinUpTime);
                // The fade ends after about 0.9 + 0.4 = 1.3 seconds, well before the coin is
                // destroyed at 3.
                DestroyAObject(coin, CoinLife);
                // Index 0 does not pause, so the first burst has seven coins, the next three have
                // six and the last has five: 30 coins with four pauses.
                if (index > 0 && index % CoinsAtOnce == 0)
                    await WaitForSecondAsync(0.05);
            }
        });

    protected override async Task MoveButton(bool comesIn)
    {
        // The animator sits two parents above the button, on the rail that TreasureBeach builds.
        // Without both parents this line throws.
        var (button, rail) = (goldCheck.Owner, goldCheck.Owner.Parent!.Parent!.Require<Animator>());
        (isGreenButtonPartActive, goldCheck.interactable) = (comesIn, false);
        // The longer limits hold only while the button is in, and only if the subclass allows
        // them.
        SetIdleLimits(areLong: comesIn && WaitsLongerForButton);
        sovi.Require<Animator>().SetTrigger(comesIn ? "GoldButtonIn" : "GoldButtonOut");
        if (comesIn)
        {
            button.Active = true;
            await Delay(Beat);
        }
        audioManagerInstance.PlayAudioClip(buttonInOutClip);
        rail.SetTrigger(comesIn ? ButtonShow : ButtonHide);
        await Delay(comesIn ? 1 : Beat);
        // Coming in, the button takes taps only after the one-second wait, which outlasts the 0.6
        // seconds of its clip. Going out, it stays active until the wait is over, so that the
        // child sees it leave.
        button.Active = goldCheck.interactable = comesIn;
    }

    protected void StopPulses()
    {
        // An option that has no pulse is passed over.
        foreach (var option in Options)
            option.interactionObject.Get<ObjPulse>()?.StopPulsing();
    }

    protected void OfferButton()
    {
        if (!IsRowFull || IsButtonIn)
            return;
        PlayGoldButtonInOutAnimation(true);
        // The prompt is spoken the first time the button is offered in a round; a later offer in
        // the same round brings the button in silently.
        if (!buttonPromptPlayedOnce)
            AskForButton();
        buttonPromptPlayedOnce = true;
    }

    protected async Task Judge()
    {
        SetVariablesBeforeAnswerCheck();
        PauseTimeline();
        // Not awaited, so the effect on the button plays while the answer is judged.
        _ = Run(() => VisualEffetManager.MouseOverEffect(goldCheck.Owner));
        challengeCompleted = CheckFromAllPossiblePatterns();
        QuestionAnswerResult(ChallengeId, challengeCompleted ? ChallengeRecorder.Right : ChallengeRecorder.Wrong, "1");
        CountSuccess();
        if (challengeCompleted)
            PlayAvatarAnimation(StageCharacter.Celebration);
        else
            CountWrongAnswer();
        // GivesUp is read after the mistake has been counted above, so this answer is included.
        // OnThirdMistake then replaces the sound and the jump below.
        if (!challengeCompleted && GivesUp)
        {
            await OnThirdMistake();
            return;
        }
        audioManagerInstance.PlaySfxAudios(challengeCompleted);
        JumpToSpecificTime((challengeCompleted ? correctTime : incorrectPromptTime)[ChallengeId - 1]);
    }

    private void SetIdleLimits(bool areLong)
    {
        // The pair is 10 and 30 with the button in, otherwise 6 and 10.
        var (firstPromtDuation, maximumDurationOfChallenge) = areLong ? (10, 30) : (6, 10);
        (Rules.firstPromptDuration, Rules.maxDurationForChallenge) = (firstPromtDuation, maximumDurationOfChallenge);
    }

    private async Task PackUp(AudioClip? lidSound)
    {
        // The colliders go first, so that no treasure can be picked up while it fades.
        ManageOptionColliderActivation(false);
        // The puffs have to come before ClearHoles, as they pick out the holes that still hold
        // something.
        foreach (var hole in holes.Where(hole => hole.Children.Count > 0))
            Poof(hole.Position);
        ClearHoles();
        FadeAllOptions(Beat);
        // The wait is as long as the fade, so the options are switched off only once they have
        // faded.
        await WaitForSecondAsync(Beat);
        foreach (var option in Options)
            option.interactionObject.Active = false;
        audioManagerInstance.PlayAudioClip(lidSound);
        tresureBoxAnimator.SetTrigger(ChestClose);
        SendButtonOut();
        // Leaves the lid and the button time to finish before the caller goes on.
        await WaitForSecondAsync(1);
    }
}
