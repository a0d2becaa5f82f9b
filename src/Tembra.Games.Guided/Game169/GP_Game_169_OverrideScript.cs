/*
 * Runs a sock-matching game in which challenge 1 asks only for the hand-in and later challenges
 * have the child fill two slots first. A tapped sock goes through CheckSocksOrder, which reserves
 * a slot and starts the flight, and then through Land, which fills the slot and moves the timeline
 * on. TargetObjectRemoval and OnWrong undo this through SendBack. The slot flags, each sock's
 * placedAtPosition and isGreenButtonActive have to change together, since prompts, colliders and
 * the hand-in are all decided from them.
 */
namespace Tembra.Games.Guided.Game169;

/// <summary>
/// The child taps two socks into two slots and hands the pair in. In challenge 1 it lies there already.
/// </summary>
public sealed class GP_Game_169_OverrideScript : HandInController
{
    /// <summary>The part of a sock that points it out.</summary>
    public const string Pointer = "Pointer";

    private const int Pair = 2;
    private const float HomeSpeed = 25;
    private const float SpeedOnceReturned = 5;
    private const double ShownMoveTime = 0.6;

    /// <summary>At rest, and after a right answer.</summary>
    public required Sprite[] greenButton;
    public required SceneObject activeGreenButton;
    public required SceneObject socketBox;
    public required ParticleEmitter sparkleEffect;
    public required ParticleEmitter poofEffect;
    public required AudioClip wooshSound;
    public required AudioClip socketClip;

    // By slot: what shows its sock, and what shows it empty.
    public required SceneObject[] targetObject;
    public required SceneObject[] socketObject;

    // By challenge, from the second.
    public required IReadOnlyList<OppParentSocks> oppWiseSocksTime;
    public required double[] secondSockTime;
    public required double[] greenButtonTime;
    public required double[] sockWrongTime;
    public required double[] secondSockPromptTime;

    /// <summary>
    /// A slot counts as taken from the tap on, not from the landing, so a sock in flight is already
    /// in currectSocksCount.
    /// </summary>
    private readonly bool[] isOccupied = new bool[Pair];

    public override bool HasAllCorrectAnswers => challengeCompleted;
    public override PlayRules PlayRules { get; } = HandInRules with { WrongAnswers = WrongAnswerRule.Forgiven };

    private int currectSocksCount => isOccupied.Count(isFull => isFull);
    /// <summary>
    /// The timed arrays begin with challenge 2, so challenge 2 reads entry 0 and challenge 3 entry
    /// 1. In challenge 1 this is -1, so nothing may index with it there.
    /// </summary>
    private int Entry => ChallengeId - 2;
    private IReadOnlyList<OppSockList> Socks => ChallengeId > 1 ? oppWiseSocksTime[Entry].sockTime : [];
    private bool IsLed => FirstSock(ChallengeId) is not null;

    /// <summary>The sock that has to go first, in the challenges that name one.</summary>
    public static int? FirstSock(int challenge) =>
        challenge switch
        {
            2 => 1,
            3 => 0,
            _ => null,
        };

    public override void IntroFinished()
    {
        base.IntroFinished();
        activeGreenButton.Active = false;
    }

    public override void UpdateInteractionOptionData()
    {
        (activeGreenButton.Active, activeGreenButton.Picture().Sprite) = (false, greenButton[0]);
        // Challenge 1 has no socks to place, so the hand-in is open from the start even though the
        // button is still hidden.
        isGreenButtonActive = ChallengeId == 1;
        ManageOptionColliderActivation(true);
        if (ChallengeId == 1)
            return;
        // A sock's number is its index in Socks, the numbering that FirstSock and CheckSocksOrder
        // use.
        foreach (var (number, sock) in Socks.Index())
            sock.Input.sequanceId = number;
        OpenSocks(false);
        for (var slot = 0; slot < Pair; slot++)
            Empty(slot);
    }

    public void PlayfirstOppAnimator()
    {
        activeGreenButton.Require<Animator>().Enabled = true;
        AcceptOptionInput();
    }

    public void PlaySocketAnimator() => socketBox.Require<Animator>().Enabled = true;

    public void SockQuestionFinished()
    {
        // Homes are noted before the socks open to taps, because SendBack needs the place on the
        // line and not one in a slot.
        foreach (var sock in Socks)
            sock.initialPostion = sock.sockGameObject.Position;
        OpenSocks(true);
        PauseTimeline();
        WaitForAnswer();
    }

    public void FirstSockQuestionFinished()
    {
        PauseTimeline();
    }

    public void CheckSocksOrder(int optionId)
    {
        // Only the very first placement is checked. In challenge 2, tapping sock 0 first just
        // replays the prompt and changes nothing; once sock 1 lies in a slot, either order rule is
        // past.
        if (currectSocksCount == 0 && IsLed && optionId != FirstSock(ChallengeId))
        {
            JumpToSpecificTime(Times.challangePromptTime);
            return;
        }
        // The lowest free slot is taken, so after slot 0 is emptied the next sock goes there even
        // if slot 1 is full. One must be free, which holds because the socks are closed once the
        // pair is full.
        var (sock, slot) = (Socks[optionId], Array.IndexOf(isOccupied, false));
        (sock.Input.placedAtPosition, isOccupied[slot]) = (slot, true);
        sock.sockGameObject.Part(Pointer).Active = false;
        (hostTouchCount, promptOnce, isGreenButtonActive) = (0, false, currectSocksCount == Pair);
        OpenSocks(!isGreenButtonActive);
        // Nothing can be taken back or handed in until the sock is there.
        CloseOptions();
        audioManagerInstance.PlayAudioClip(wooshSound);
        TransformAnimation.Fly(
            sock.sockGameObject,
            targetObject[slot].Position,
            withScaling: false,
            landed => Land(landed, slot)
        );
    }

    public void TargetObjectRemoval(int targetId)
    {
        // An empty slot has nothing to give back, and in a led challenge the first sock stays in
        // slot 0 for good.
        if (
            Socks.FirstOrDefault(sock => sock.Input.placedAtPosition == targetId) is not { } placed
            || (IsLed && targetId == 0)
        )
            return;
        FirstSockQuestionFinished();
        SendBack(placed);
    }

    public override void PlayMessagePrompt()
    {
        // The button is shown here too, as the jump goes to a section that does not show it. In
        // challenge 1 the other branch is taken, where IsLed is false and secondSockTime is never
        // indexed.
        if (ChallengeId > 1 && currectSocksCount == Pair)
        {
            activeGreenButton.Active = true;
            JumpToSpecificTime(secondSockPromptTime[Entry]);
        }
        else
            JumpToSpecificTime(IsLed && currectSocksCount == 1 ? secondSockTime[Entry] : Times.challangePromptTime);
    }

    public override void PlayHostCharacterPrompt()
    {
        // Silent only when one sock lies in a slot and no order is set, as in challenge 4 after
        // the first tap.
        if (ChallengeId == 1 || IsLed || currectSocksCount != 1)
            PlayMessagePrompt();
    }

    protected override void OnFeedbackOver(int challenge) => socketBox.Require<Animator>().Enabled = false;

    protected override bool IsSolved => ChallengeId == 1 || Socks.Count(sock => sock.isInteracted) == Pair;

    protected override void OnAnswer(Answer answer) => activeGreenButton.Require<ObjPulse>().StopPulsing();

    protected override void OnCorrect(Answer answer)
    {
        (challengeCompleted, activeGreenButton.Picture().Sprite) = (true, greenButton[1]);
        if (ChallengeId == 1)
            sparkleEffect.Play();
    }

    protected override void OnWrong(Answer answer)
    {
        // Only odd socks fly home. A matching one keeps its slot, so the child has just one more
        // to find.
        foreach (var sock in Socks.Where(sock => sock.Input.placedAtPosition >= 0 && !sock.isOptionCorrect))
            SendBack(sock);
    }

    protected override double UnsolvedTime => sockWrongTime[Entry];

    /// <summary>The pair lies in the box while it is explained.</summary>
    protected override async Task ShowAnswer()
    {
        // Odd socks leave first, which frees the slots that the missing socks of the pair then
        // look up.
        foreach (var sock in Socks.Where(sock => sock.Input.placedAtPosition >= 0 && !sock.isOptionCorrect))
            SendBack(sock);
        foreach (var sock in Socks.Where(sock => sock.isOptionCorrect && !sock.isInteracted))
        {
            var slot = Array.IndexOf(isOccupied, false);
            (sock.Input.placedAtPosition, isOccupied[slot]) = (slot, true);
            sock.sockGameObject.Part(Pointer).Active = false;
            await sock.sockGameObject.MoveTo(targetObject[slot].Position, ShownMoveTime);
            Fill(slot, sock.sockGameObject);
        }
    }

    private void Land(SceneObject sock, int slot)
    {
        Fill(slot, sock);
        targetObject[slot].Require<Collider>().Enabled = !(IsLed && slot == 0);
        AcceptOptionInput();
        // One sock in a free-order challenge just waits for the next tap. Otherwise a full pair
        // jumps to the hand-in line, and a led first sock to the line about the second.
        if (!isGreenButtonActive && !IsLed)
            WaitForAnswer();
        else
            JumpToSpecificTime((isGreenButtonActive ? greenButtonTime : secondSockTime)[Entry]);
        // In led challenges the section at greenButtonTime brings the button, so the puff and the
        // pulsing belong to the others.
        if (!isGreenButtonActive || IsLed)
            return;
        poofEffect.Play();
        activeGreenButton.Active = true;
        activeGreenButton.Require<ObjPulse>().StartPulsing();
    }

    private void Fill(int slot, SceneObject sock)
    {
        // The slot takes over the sock's picture and the sock itself is hidden, still at the slot,
        // from where SendBack lets it fly home.
        audioManagerInstance.PlayAudioClip(socketClip);
        (socketObject[slot].Active, sock.Active) = (false, false);
        targetObject[slot].Picture().Sprite = sock.Picture().Sprite;
    }

    private void SendBack(OppSockList sock)
    {
        // The slot is emptied while placedAtPosition still names it; the -1 below would be no
        // valid index.
        Empty(sock.Input.placedAtPosition);
        isGreenButtonActive = activeGreenButton.Active = false;
        (sock.sockGameObject.Active, sock.sockGameObject.Require<Collider>().Enabled) = (true, false);
        sock.Input.placedAtPosition = -1;
        var mover = sock.sockGameObject.Require<TransformAnimation>();
        mover.speed = HomeSpeed;
        mover.MoveTo(
            sock.initialPostion,
            _ =>
            {
                mover.speed = SpeedOnceReturned;
                // Judged on arrival, not at the start: if the pair has been filled meanwhile, the
                // other socks stay closed.
                OpenSocks(!isGreenButtonActive);
            }
        );
    }

    private void Empty(int slot)
    {
        (isOccupied[slot], socketObject[slot].Active) = (false, true);
        (targetObject[slot].Picture().Sprite, targetObject[slot].Require<Collider>().Enabled) = (null, false);
    }

    private void OpenSocks(bool areOpen)
    {
        // Socks in a slot stay closed even when the rest open; a position below zero means the
        // sock is on the line.
        foreach (var sock in Socks)
            sock.sockGameObject.Require<Collider>().Enabled = areOpen && sock.Input.placedAtPosition < 0;
    }
}
