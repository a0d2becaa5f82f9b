namespace Tembra.Games.Challenge.Game377;

/// <summary>
/// The child picks pieces from a tree until the basket holds fewer than a number, in odd challenges, or more, in even
/// ones. Two demonstrations come first: putting a piece in, and taking it out.
/// </summary>
public sealed class Game377_ChallengeController : HandInController
{
    public const string TreeFall = "TreeFall";
    public const string BackToOriginalState = "BackToOriginalState";
    public const string SentBackToORiginalState = "SentBackToORiginalState";
    private const int LastChallenge = 5;
    private const float ButtonWaiting = 0.75f;
    private const float ButtonEmptied = 0.5f;

    /// <summary>By challenge.</summary>
    public required OpportunityInfoHolder[] TargetInfo;
    public required DemoOppInfoHolder[] DemoOppInfo;

    /// <summary>The pieces in the basket, in the order in which its places fill.</summary>
    public required SceneObject[] TargetPos;

    /// <summary>The most that counts as "more".</summary>
    public required int MaxCount;
    public required SceneObject ObjToDrag;
    public required SceneObject TargetObject;

    // The tree, and the piece that hangs on it.
    public required SceneObject TreeFallObject;
    public required SceneObject TreePiece;
    public required AudioClip ObjFallClip;
    public required SceneObject checkButton;

    /// <summary>The demonstrations that are done.</summary>
    public int DemoOppCount;

    public bool IsDemonstrating => DemoOppCount < DemoOppInfo.Length;
    public int ObjPlacedCount => Entry.PlacedCount;

    protected override bool HasActivity => IsDemonstrating;

    private OpportunityInfoHolder Entry => TargetInfo[ChallengeId - 1];

    public void DemoFinished()
    {
        GameController.CallOnInactivityStartDelegate(true);
        JumpToSpecificTime(DemoOppInfo[DemoOppCount].DemoStartTime);
    }

    /// <summary>Picking can start, while the button stays locked.</summary>
    public void AcceptOptionInputAtSpecificTime()
    {
        AcceptOptionInput();
        checkButton.Require<Collider>().Enabled = false;
    }

    public SceneObject PickFromTree()
    {
        TreePiece.Picture().Alpha = 0;
        TreeFallObject.Require<Animator>().SetTrigger(BackToOriginalState);
        effectManagerInstance.PickUp(ObjToDrag);
        (ObjToDrag.Picture().Sprite, ObjToDrag.Active) = (TreePiece.Picture().Sprite, true);
        return ObjToDrag;
    }

    public void ObjPlacedToTarget(SceneObject DragObj)
    {
        if (IsDemonstrating && DemoOppCount > 0)
        {
            // This one is about putting back, so what else she picks hangs on the tree again.
            SendHome(DragObj, reopenInput: true);
            PlayMessagePrompt();
            return;
        }

        audioManagerInstance.PlaySfxAudios(true);
        Stow(DragObj);
        if (IsDemonstrating)
        {
            CheckAnsForDemo();
            return;
        }

        FillFirstFreePlace();
        SetButton(1);
        TreePiece.Require<Collider>().Enabled = ObjPlacedCount < TargetPos.Length;
        GrowPiece();
        AcceptOptionInput();
    }

    /// <summary>A piece from the basket has been let go over it, and moves up to the first free place.</summary>
    public void MoveObjToSamePosition(SceneObject piece)
    {
        PauseTimeline();
        effectManagerInstance.PutDown(piece);
        if (!IsDemonstrating)
        {
            piece.Active = Entry.isoccupied[PlaceOf(piece)] = false;
            if (FillFirstFreePlace() != PlaceOf(piece))
                audioManagerInstance.PlaySfxAudios(true);
        }
        AcceptOptionInput();
    }

    public void ObjSendBackToTree(SceneObject piece)
    {
        MoveObjToTree(piece, reopenInput: !IsDemonstrating);
        if (IsDemonstrating)
        {
            audioManagerInstance.PlaySfxAudios(true);
            PlayAvatarAnimation(StageCharacter.Celebration);
            EndDemonstration();
            return;
        }

        (TreePiece.Require<Collider>().Enabled, Entry.isoccupied[PlaceOf(piece)]) = (true, false);
        if (ObjPlacedCount == 0)
            SetButton(ButtonEmptied);
    }

    /// <summary>Hides a carried piece in its own place.</summary>
    public void Stow(SceneObject piece)
    {
        effectManagerInstance.PutDown(piece);
        (piece.Active, TreePiece.Picture().Alpha) = (false, 1);
    }

    public void CheckCorrectAnswer(int itemSeqId) => CheckForCorrectAnswer(itemSeqId);

    public override void IntroFinished()
    {
        base.IntroFinished();
        SetVariablesBeforeAnswerCheck();
    }

    protected override double PromptTime =>
        IsDemonstrating ? DemoOppInfo[DemoOppCount].DemoPromptTime : base.PromptTime;

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        SetButton(ButtonWaiting);
        // The second demonstration can end with its piece still in the basket.
        EmptyBasket();
        (TreePiece.Require<Collider>().Enabled, TreePiece.Picture().Sprite) = (true, Entry.TargetSprite);
    }

    /// <summary>A round that is given up ends with a right amount in the basket.</summary>
    public void ShowRightAmount()
    {
        EmptyBasket();
        Array.Clear(Entry.isoccupied);
        for (var count = ChallengeId % 2 == 1 ? Entry.AnsDragCount - 1 : Entry.AnsDragCount + 1; count > 0; count--)
            FillFirstFreePlace();
    }

    protected override void OnChallengeEnding(int challenge) => EmptyBasketUnlessLast();

    protected override void OnChallengeStarting(int challenge)
    {
        if (challenge > 1)
            GrowPiece();
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        Stow(option);
        if (reopenInput)
            AcceptOptionInput();
    }

    protected override bool IsSolved =>
        ChallengeId % 2 == 1
            ? ObjPlacedCount < Entry.AnsDragCount
            : ObjPlacedCount > Entry.AnsDragCount && ObjPlacedCount <= MaxCount;

    protected override void ScoreCorrectTap(Answer answer) => CorrectAnsReaction(answer);

    protected override void ScoreWrongTap(Answer answer) => IncorrectAnsReaction(answer);

    protected override double UnsolvedTime => Options[ansId].interactionOptionData.overrideAutoCompleteTimeOnTimeline;

    private static int PlaceOf(SceneObject piece) => piece.Require<Game377_InteractionManager>().oId;

    private void CorrectAnsReaction(Answer answer)
    {
        (answer.Object.Part(HandInOption.Ring).Active, TreePiece.Picture().Alpha) = (true, 0);
        PlayAvatarAnimation(StageCharacter.Celebration);
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    private void IncorrectAnsReaction(Answer answer)
    {
        ShowSideAvatar();
        PlayWrongSound(answer);
        RecordAnswer(answer);
        CountWrongAnswer();
    }

    private void CheckAnsForDemo()
    {
        TargetPos[0].Active = true;
        EndDemonstration();
    }

    private void EndDemonstration()
    {
        SetVariablesBeforeAnswerCheck();
        JumpToSpecificTime(DemoOppInfo[DemoOppCount++].CorrectTime);
    }

    private void MoveObjToTree(SceneObject piece, bool reopenInput) =>
        MoveObjToAPosition(TreePiece.Position, piece, reopenInput);

    private int FillFirstFreePlace()
    {
        var place = Array.IndexOf(Entry.isoccupied, false);
        TargetPos[place].Picture().Sprite = Entry.TargetSprite;
        TargetPos[place].Active = Entry.isoccupied[place] = true;
        return place;
    }

    private void GrowPiece()
    {
        TreePiece.Picture().Alpha = 1;
        TreeFallObject.Require<Animator>().SetTrigger(TreeFall);
        audioManagerInstance.PlayAudioClip(ObjFallClip);
    }

    private void SetButton(float alpha) =>
        (checkButton.Picture().Alpha, checkButton.Require<Collider>().Enabled) = (alpha, alpha == 1);

    private void EmptyBasket() => Array.ForEach(TargetPos, piece => piece.Active = false);

    private void EmptyBasketUnlessLast()
    {
        if (ChallengeId != LastChallenge)
            EmptyBasket();
    }
}

/// <summary>One challenge: its piece, which places of the basket are taken, and the number to compare with.</summary>
public sealed record OpportunityInfoHolder(Sprite TargetSprite, bool[] isoccupied, int AnsDragCount)
{
    public int PlacedCount => isoccupied.AsSpan().Count(true);
}

/// <summary>The sections of one demonstration: its start, its reminder and its success.</summary>
public sealed record DemoOppInfoHolder(double DemoStartTime, double DemoPromptTime, double CorrectTime);
