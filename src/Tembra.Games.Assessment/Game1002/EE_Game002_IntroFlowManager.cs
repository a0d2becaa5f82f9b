namespace Tembra.Games.Assessment.Game1002;

/// <summary>
/// Waits until every circle and star of a challenge lies on the target, and then starts the question.
/// </summary>
public sealed class EE_Game002_IntroFlowManager : Component
{
    private const double GlideTime = 0.25;

    public int introFirstPromptDuration = 6;
    public required AudioSource CircleSoundSource;
    public required AudioClip SocketSound;
    public required AudioClip BounceAudio;
    public required SceneObject TutorianHand;
    public required SceneObject TargetObject;

    // By challenge: the prompt while nothing is placed, the prompt once something is, and the question.
    public required double[] objectdraggedTime;
    public required double[] introPromptTime;
    public required double[] queStartTime;
    public required Game_002_ChallengeData[] challengeData;

    /// <summary>Everything is placed, and the question has begun.</summary>
    public bool introQueFinished;
    public bool introCanStartWaitForAns;

    /// <summary>The child has been reminded in this challenge. A reminder stops as something is placed.</summary>
    public bool introFinished;

    private ChallengeController challengeControllerInstance = null!;
    private int CircleCount;
    private int StarCount;

    public double PromptTime => (CircleCount + StarCount > 0 ? introPromptTime : objectdraggedTime)[Round];

    private ChallengeController Game => challengeControllerInstance;

    private int Round => Game.ChallengeId - 1;

    private Game_002_ChallengeData Data => challengeData[Round];

    protected override void OnCreate() => challengeControllerInstance = World.Find<ChallengeController>()!;

    /// <summary>Lets the child pick up this challenge's circles and stars.</summary>
    public void varOn()
    {
        Game.AcceptOptionInput();
        Game.ShowFrontAvatar();
        introQueFinished = false;
        foreach (var piece in Data.CircleObject.Concat(Data.StarObject))
            piece.Require<Collider>().Enabled = true;
    }

    public void IntroQueAsked()
    {
        if (introQueFinished)
            return;
        Game.PauseTimeline();
        Game.ShowFrontAvatar();
        WaitForPlacement();
    }

    public void AfterSpeakerAudio()
    {
        (CircleCount, StarCount, introFinished) = (0, 0, false);
        Game.CloseOptions();
    }

    /// <summary>Shows a circle or a star at the free place that is nearest to it.</summary>
    public void Place(SceneObject piece)
    {
        var (slot, picture) = Data.CircleObject.Contains(piece) ? CirclePlaced() : StarPlaced();
        var nearest = Data
            .CircleRepalceObject.Concat(Data.StarRepalceObjects)
            .Where(other => !other.Active)
            .MinBy(other => Vector2.DistanceSquared(other.Position, piece.Position))!;
        (slot.Position, nearest.Position) = (nearest.Position, slot.Position);
        (slot.Picture().Sprite, slot.Active) = (picture, true);
        if (introFinished)
            IntroQueAsked();
        ObjectPlaceSound();
        if (CircleCount == Data.CircleRepalceObject.Length && StarCount == Data.StarRepalceObjects.Length)
            AskQuestion();
    }

    public void DraggedObjectOff()
    {
        foreach (var slot in Data.CircleRepalceObject.Concat(Data.StarRepalceObjects))
            slot.Active = false;
    }

    /// <summary>Glides a piece home. Nothing can be picked up until it is there.</summary>
    public void MoveObjToAPosition(Vector2 home, SceneObject piece)
    {
        Game.CloseOptions();
        piece.MoveTo(home, GlideTime).Then(Game.AcceptOptionInput);
    }

    private (SceneObject, Sprite) CirclePlaced() => (Data.CircleRepalceObject[CircleCount++], Data.CircleSprite);

    private (SceneObject, Sprite) StarPlaced() => (Data.StarRepalceObjects[StarCount++], Data.StarSprite);

    private void AskQuestion()
    {
        Game.CloseOptions();
        (introCanStartWaitForAns, introQueFinished) = (false, true);
        Game.JumpToSpecificTime(queStartTime[Round]);
        Game.Celebrate();
    }

    private void WaitForPlacement()
    {
        Game.AcceptOptionInput();
        introCanStartWaitForAns = true;
    }

    private void ObjectPlaceSound()
    {
        CircleSoundSource.Stop();
        CircleSoundSource.PlayOneShot(SocketSound);
    }
}
