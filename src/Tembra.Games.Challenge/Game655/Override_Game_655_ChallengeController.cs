using Tembra.Games.Challenge.Sets.Placings;

namespace Tembra.Games.Challenge.Game655;

/// <summary>A picture, the place that it glides to, and how it looks in one challenge.</summary>
public sealed record Game_655_ObjectDataContainer(
    SceneObject CurrentObject,
    SceneObject TargetObject,
    Sprite initialsprite
);

/// <summary>
/// The pictures of one challenge, how many of them finish it, where the game then goes on, and its reminder.
/// </summary>
public sealed record Game_655_ChallenegeObjects(
    Game_655_ObjectDataContainer[] game_654_ObjectDataContainers,
    int NumberObjectsCorrectlyPlaced,
    double jumpToTime,
    double reminderTime
);

/// <summary>After each answer the child taps pictures, and each glides to its own place.</summary>
public sealed class Override_Game_655_ChallengeController : PlacingController
{
    public const float PictureScale = 1.49f;

    private const double FadeTime = 0.5;

    /// <summary>The index of the challenge that lists every picture and place.</summary>
    private const int Fullest = 3;

    /// <summary>By challenge.</summary>
    public required Game_655_ChallenegeObjects[] game_655_ChallenegeObjects;
    public required ParticleEmitter particleSystem;
    public required SceneObject[] Pots;

    /// <summary>The places that have been given to a picture in this challenge.</summary>
    private readonly HashSet<SceneObject> taken = [];

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            SkipFadeTime = FadeTime,
            ThirdWrongAnswer = null,
        };

    private Game_655_ChallenegeObjects Current => game_655_ChallenegeObjects[ChallengeId - 1];
    private Game_655_ObjectDataContainer[] Pairs => game_655_ChallenegeObjects[Fullest].game_654_ObjectDataContainers;
    private IEnumerable<SceneObject> PicturesAndPlaces =>
        Pairs.SelectMany(pair => (SceneObject[])[pair.CurrentObject, pair.TargetObject]);

    public void EnableBackgroudImages() => FadeEach(PicturesAndPlaces, 1, FadeTime);

    public void FadeOutEndGameOptions()
    {
        FadeEach(PicturesAndPlaces.Concat(Options.Select(option => option.interactionObject)), 0, FadeTime);
        particleSystem.Owner.Active = true;
        particleSystem.Play();
    }

    /// <param name="pot">Where the child has put it. A picture that is tapped goes to its own place.</param>
    public void CheckForDragDropObject(SceneObject currentObj, SceneObject? pot = null)
    {
        var pairs = Current.game_654_ObjectDataContainers;
        if (
            Array.Find(pairs, pair => pair.CurrentObject == currentObj) is not { TargetObject: var own }
            || !currentObj.Require<Collider>().Enabled
        )
            return;
        // They are all alike, so whichever place is taken, another one will do.
        var wanted = pot is null ? own : pairs[Array.IndexOf(Pots, pot)].TargetObject;
        var place = pairs.Select(pair => pair.TargetObject).Prepend(own).Prepend(wanted).First(taken.Add);
        NoteMove();
        currentObj.Require<Collider>().Enabled = false;
        currentObj.Parent!.Picture().FadeTo(0, FadeTime);
        TransformAnimation.Fly(
            currentObj,
            place.Position,
            withScaling: false,
            _ => CountPlacing(place, Current.NumberObjectsCorrectlyPlaced, Current.jumpToTime)
        );
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (canTouchAOptions && IdleTime > Rules.firstPromptDuration)
            RemindOrPlace(Current.reminderTime);
    }

    protected override void PlaceTheRest()
    {
        StaticGameValues.StampTouch();
        foreach (var (picture, _, _) in Current.game_654_ObjectDataContainers)
            if (picture.Require<Collider>().Enabled)
                CheckForDragDropObject(picture);
    }

    protected override void RevealOptions()
    {
        foreach (var option in Options)
            option.interactionObject.Picture().Color = Color.White;
    }

    protected override void OnOptionsShown(int challenge)
    {
        taken.Clear();
        foreach (var (picture, place, _) in Pairs)
        {
            (picture.LocalPosition, picture.Scale, picture.Require<Collider>().Enabled) = (
                Vector2.Zero,
                new(PictureScale),
                true
            );
            picture.Picture().Alpha = place.Picture().Alpha = 0;
            picture.Parent!.Picture().Alpha = 1;
        }
        foreach (var pair in Current.game_654_ObjectDataContainers)
            pair.CurrentObject.Picture().Sprite = pair.initialsprite;
    }

    protected override void OnCorrect(Answer answer) => PlayRewardAt(answer.Object.Position);
}
