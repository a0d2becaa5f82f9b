/*
 * Runs a game in which letters may be dropped into any socket and are judged together when the
 * green button is pressed. OnOptionsShown picks the sockets of the challenge, and for 3 and 5
 * refits the shared ones. A drop goes through CheckForDDCorrectAnswer, which plugs the picture in
 * or sends it home, while CheckAllObjectPlaced shows the button only when all sockets are full.
 * OnAnswer records what was checked, and the feedback then hides the spare letters or takes the
 * wrong ones back. In the endless challenge copies replace the options, so they must be added to
 * the fade list and removed from it.
 */
namespace Tembra.Games.Challenge.Game696;

/// <summary>
/// Pictures are dragged into sockets, and the green button, each challenge's last option, checks them all at once.
/// Challenges 1, 3 and 5 share their sockets.
/// </summary>
public sealed class Override_Game_696_ChallengeController : HandInController
{
    /// <summary>The challenge whose pictures never run out.</summary>
    public const int EndlessChallenge = 2;

    private const int RaisedChallenge = 5;
    public const float RaisedSocket = 0.25f;
    private const float RaisedPicture = 0.1f;
    private const double FlightTime = 0.2;
    private const double PoofTime = 0.3;
    private const double WiggleTime = 0.6;
    private static readonly Vector2 RewardPlace = Vector2.One;

    // By challenge.
    private static readonly float[] SocketScales = [1.55f, 1.35f, 1.55f, 1.45f, 1.55f];
    /// <summary>
    /// Read at ChallengeId - 1, like the socket scales: challenge 4 grows its letters to 1.5 and
    /// its sockets to 1.45.
    /// </summary>
    private static readonly float[] OptionScales = [1.6f, 1.4f, 1.6f, 1.5f, 1.6f];
    public required IReadOnlyList<double> incorrectInteractionTimingsByOpportunity;
    public required IReadOnlyList<OpportunityWiseGameObjects> opportunityObjects;
    public required IReadOnlyList<List<SpriteRenderer>> opportunityWiseSpritesToFade;

    public required SceneObject greenButton;
    public required SceneObject greenButtonPoof;
    public required AudioClip poofSound;
    public required AudioClip dropSound;

    /// <summary>Shows what the shared sockets are to spell.</summary>
    public required SpriteRenderer firstSocket;
    public required Sprite firstSpriteOpp3;
    public required Sprite firstSpriteOpp5;
    /// <summary>
    /// In the order of the sockets, since ReuseSockets pairs the two by place.
    /// </summary>
    public required SceneObject[] opp3CorrectOption;
    public required SceneObject[] opp5CorrectOption;

    /// <summary>Stands in for the sockets until the first challenge.</summary>
    public required SceneObject Oppo1_3_5_Object;
    public required Game_696_Latest_TargetManager[] option1_3_5_TargetManagers;
    public required Game_696_Latest_TargetManager[] option2_TargetManagers;
    public required Game_696_Latest_TargetManager[] option4_TargetManagers;

    /// <summary>
    /// Empty until the first options are shown. Until then no picture counts as being in a socket,
    /// but a test that all sockets are filled or correct would be true, so such tests have a
    /// meaning only afterwards.
    /// </summary>
    private Game_696_Latest_TargetManager[] currentOppTargetManagers = [];

    /// <summary>What lay in the sockets at the last check.</summary>
    private SceneObject[] checkedPictures = [];

    /// <summary>A picture has left a copy, which is the option from now on.</summary>
    public event Action<SceneObject, SceneObject>? Copied;

    public bool HasEndlessSupply => ChallengeId == EndlessChallenge;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            ThirdWrongAnswer = new(),
            CelebrationTrigger = "S_Celebration",
        };

    private OpportunityWiseGameObjects Rows => opportunityObjects[ChallengeId - 1];

    private List<SpriteRenderer> SpritesToFade => opportunityWiseSpritesToFade[ChallengeId - 1];

    protected override void OnLost(int challenge) => greenButton.Active = false;

    protected override void OnChallengeEnding(int challenge)
    {
        FadeOpportunityObjects(false);
        ScaleBottomOptionObjects(false);
    }

    public void ScaleTopSocketObjects(bool scaleIn) => Scale(Rows.topSocketObject, SocketScales, scaleIn);

    public void ScaleBottomOptionObjects(bool scaleIn) => Scale(Rows.botOptionsObject, OptionScales, scaleIn);

    public void ScaleOutSocketObjects()
    {
        // Goes by the pictures recorded at the last check, not by what the sockets hold now.
        foreach (var picture in checkedPictures)
            StartRoutine(() => VisualEffetManager.ScaleObject(picture, FadeSpeed, 0, 0));
    }

    public void FadeOpportunityObjects(bool fadeIn) => FadeEach(SpritesToFade, fadeIn ? 1 : 0);

    public bool CheckIfIsInSocket(SceneObject obj) =>
        currentOppTargetManagers.Any(socket => socket.CollidingObj == obj);

    public void TakeAsOption(int index, SceneObject copy)
    {
        // Listeners are told first, while the option still refers to the old picture. After the
        // next line the old one could no longer be looked up here.
        Copied?.Invoke(OptionObject(index), copy);
        Options[index].interactionObject = copy;
        Options[index].interactionOptionData.overrideFadingSprites = [copy];
        AddSpriteToFadeList(copy.Picture());
    }

    public void ReturnHome(SceneObject picture)
    {
        var script = picture.Require<Override_Game_696_InteractionManager>();
        picture.Scale = script.ObjInitialScale;
        picture.Require<TransformAnimation>().MoveTo(script.ObjInitailPos);
    }

    /// <summary>Takes away a picture of the endless supply that is no longer needed.</summary>
    public void Discard(SceneObject picture)
    {
        // The sprite leaves the list before the picture is destroyed, so that a later fade does
        // not reach for it.
        RemoveSpriteFromFadeList(picture.Picture());
        picture.Destroy();
    }

    /// <summary>
    /// Once the last picture has landed, brings the green button if every socket is filled, or takes it away.
    /// </summary>
    public void CheckAllObjectPlaced() =>
        Run(async () =>
        {
            // A picture that was just dropped or sent home is still in flight, and the sockets can
            // be judged only after it has arrived.
            await WaitForSecondAsync(FlightTime);
            var isReady =
                StaticGameValues.CanClickGameOptions
                && currentOppTargetManagers.All(socket => socket.IsAlreadyOccupied);
            // Stops when nothing has changed. Several drops in a row may each start this check,
            // and the smoke and prompt are meant for the moment when the button appears.
            if (isReady == greenButton.Active)
                return;
            greenButton.Active = isReady;
            if (isReady)
                await PresentGreenButton();
        });

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // No target means that the picture was dropped outside the sockets, so it goes home.
        if (DropAnswer(sequenceId, collidingObj).Target?.targetObject is not { } socket)
        {
            Run(() => ReturnAndDestroy(optionObj));
            return;
        }
        // A socket holds one picture, so a different one that lies there makes room. A picture
        // dropped again on its own socket is not sent away, only plugged in once more.
        if (socket.Require<Game_696_Latest_TargetManager>().CollidingObj is { } occupant && occupant != optionObj)
            Run(() => ReturnAndDestroy(occupant));
        PlugIn(optionObj, socket);
    }

    protected override void OnOptionsShown(int challenge)
    {
        // Must come first, because ReuseSockets works on the sockets chosen here.
        currentOppTargetManagers = challenge switch
        {
            EndlessChallenge => option2_TargetManagers,
            4 => option4_TargetManagers,
            _ => option1_3_5_TargetManagers,
        };
        // Challenge 1 needs no refit, as the shared row was built with its word.
        if (challenge == 3)
            ReuseSockets(firstSpriteOpp3, opp3CorrectOption);
        else if (challenge == RaisedChallenge)
        {
            ReuseSockets(firstSpriteOpp5, opp5CorrectOption);
            // This includes the picture at the front of the row. The scene has lowered their
            // parent by the same 0.25, so the row as a whole keeps its height.
            foreach (var socket in Rows.topSocketObject)
                socket.LocalPosition = socket.LocalPosition with { Y = RaisedSocket };
        }
        greenButton.Active = Oppo1_3_5_Object.Active = false;
        FadeOpportunityObjects(true);
    }

    protected override bool IsSolved => currentOppTargetManagers.All(socket => socket.IsCorrectObjPlaced);

    protected override void OnAnswer(Answer answer)
    {
        greenButton.Active = false;
        // Empty sockets give null, which OfType drops. The record is kept because the sockets may
        // change while the feedback plays.
        checkedPictures = [.. currentOppTargetManagers.Select(socket => socket.CollidingObj).OfType<SceneObject>()];
    }

    protected override void OnCorrect(Answer answer) => PlayRewardAt(RewardPlace);

    protected override void PlayCorrectSound(Answer answer) { }

    protected override Task FollowUp(Answer answer)
    {
        // The button is an option, but comes and goes with the sockets alone: no prompt may show or hide it.
        Challenge.optionVisibilityState = null;
        return base.FollowUp(answer);
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        // The pictures are sorted out before the base feedback starts, so the word is heard with
        // only its own letters in view, or after the wrong ones have gone back.
        if (answer.IsCorrect)
            TurnOffBottomImagesAfterCorrectAnswer();
        else
            await TakeBackWrongPictures();
        await WaitForSecondAsync(FeedbackDelay);
        await base.PlayFeedback(answer);
    }

    protected override double UnsolvedTime => incorrectInteractionTimingsByOpportunity[ChallengeId - 1];

    /// <summary>The letters that are missing go into their sockets.</summary>
    protected override async Task ShowAnswer()
    {
        // The wrong pictures leave first, so that the missing letters find their sockets free.
        await TakeBackWrongPictures();
        // Listed now, before the loop fills more sockets; the loop adds what it plugs in, and the
        // list ends up as the whole word.
        var word = currentOppTargetManagers
            .Where(socket => socket.IsCorrectObjPlaced)
            .Select(socket => socket.CollidingObj)
            .ToList();
        foreach (var socket in currentOppTargetManagers.Where(socket => !socket.IsCorrectObjPlaced))
        {
            // Matched by name, because in the endless challenge the option may be a copy and not
            // the tile that the socket was given. First throws if no option has that name.
            var letter = Options.First(option => option.interactionObject.Name == socket.CorrectObj.Name);
            PlugIn(letter.interactionObject, socket.Owner);
            word.Add(letter.interactionObject);
            // One letter lands before the next sets off, so the word is filled in letter by
            // letter.
            await WaitForSecondAsync(FlightTime);
        }
        foreach (var picture in Unused(word))
            Fade(picture, 0);
    }

    private void PlugIn(SceneObject picture, SceneObject socket)
    {
        var lift = ChallengeId == RaisedChallenge ? RaisedPicture : 0;
        picture.Require<TransformAnimation>().MoveTo(socket.Position + Vector2.UnitY * lift);
        audioManagerInstance.PlayAudioClip(dropSound);
    }

    private void Scale(SceneObject[] objects, float[] scales, bool scaleIn)
    {
        // Both are read before the routine starts, so a change of challenge while it runs does not
        // switch it to another row or scale.
        var (parent, scale) = (Rows.Parent, scales[ChallengeId - 1]);
        StartRoutine(() => SocketRows.ScaleObjectsWithParent(parent, objects, scale, scaleIn));
    }

    private void AddSpriteToFadeList(SpriteRenderer sprite)
    {
        // A sprite is listed once at most, so a single removal is enough to take it out.
        if (!SpritesToFade.Contains(sprite))
            SpritesToFade.Add(sprite);
    }

    private void RemoveSpriteFromFadeList(SpriteRenderer sprite) => SpritesToFade.Remove(sprite);

    private void ReuseSockets(Sprite subject, SceneObject[] correctOptions)
    {
        firstSocket.Sprite = subject;
        // Clearing the sensed picture matters as much as the new target: a letter left from an
        // earlier challenge would otherwise still count as lying in the socket.
        foreach (var (socket, picture) in currentOppTargetManagers.Zip(correctOptions))
            (socket.CorrectObj, socket.CollidingObj) = (picture, null);
    }

    private async Task PresentGreenButton()
    {
        greenButtonPoof.Active = true;
        audioManagerInstance.PlayAudioClip(poofSound);
        await WaitForSecondAsync(PoofTime);
        greenButtonPoof.Active = false;
        // A quick child has pressed it already, and that feedback has the stage.
        if (greenButton.Active)
            PlayMessagePrompt();
    }

    private async Task ReturnAndDestroy(SceneObject optionObj)
    {
        // Read before the wait, so that the picture is treated by the challenge in which it was
        // sent home, even if the next one has begun.
        var isSpare = HasEndlessSupply;
        // A spare is about to be destroyed and cannot be picked up on its way. In the other
        // challenges the picture stays in play and can be dragged again.
        optionObj.Require<Collider>().TakesPointer = !isSpare;
        ReturnHome(optionObj);
        await WaitForSecondAsync(FlightTime);
        // Something else may have destroyed the picture during the flight, so this is asked again
        // after the wait.
        if (isSpare && optionObj.IsAlive())
            Discard(optionObj);
    }

    private async Task TakeBackWrongPictures()
    {
        // ToList fixes the selection now, as the sockets lose their pictures while these are taken
        // back.
        var wrong = currentOppTargetManagers
            .Where(socket => !socket.IsCorrectObjPlaced)
            .Select(socket => socket.CollidingObj)
            .OfType<SceneObject>()
            .ToList();
        wrong.ForEach(picture => Wiggles.Shake(picture));
        await WaitForSecondAsync(WiggleTime);
        // All shake together but return one by one: three wrong pictures take about 0.6 + 3 * 0.2
        // = 1.2 seconds. Where runs as the loop goes, so each picture is tested just before its
        // turn.
        foreach (var picture in wrong.Where(picture => picture.IsAlive()))
            await ReturnAndDestroy(picture);
    }

    /// <summary>Only the word is left while it is read out.</summary>
    private void TurnOffBottomImagesAfterCorrectAnswer()
    {
        foreach (var picture in Unused(checkedPictures))
            picture.Active = false;
    }

    /// <summary>The letters that lie outside the sockets.</summary>
    private IEnumerable<SceneObject> Unused(IEnumerable<SceneObject?> plugged) =>
        Rows
            .Parent.GetAllInChildren<InteractionManager>()
            .Select(input => input.Owner)
            .Except(plugged)
            .OfType<SceneObject>();
}
