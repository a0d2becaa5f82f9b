/*
 * Stages the prize scene with two scripts on one HubStage. The constructor builds the chest,
 * clouds and stars, hides the clouds and plays the first script, in which the chest lands and
 * opens, ReleaseClouds sends the clouds out, and taps are accepted once they have arrived. A tap
 * only reports its side through choose; the owner then calls Close, and Present if the second
 * script should hand over the prize. The owner also destroys the Stage.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Effects;
using Tembra.Art.Journey;
using Tembra.Art.Sketching;
using Tembra.Art.Sound;
using Tembra.Art.Speech;
using Tembra.Art.Things;

namespace Tembra.App.Hub.Reward;

/// <summary>A treasure chest drops in and bursts open, and two clouds carry the prizes out of it.</summary>
internal sealed class RewardShow
{
    /// <summary>
    /// Used both for the clouds' movements and for the script steps that wait for them, so the two
    /// stay in step when it changes.
    /// </summary>
    private const double cloudSizeUpAnimationDuration = 0.8;
    private const double chestDropDuration = 0.9;
    private const double starSetMoveDuration = 1;
    private const float PrizeSize = 2.3f;
    private const float CloudsApart = 4;
    private static readonly Vector2 UnderTheStars = new(0, 2.35f);

    private static readonly Line Prompt = new(
        "You won a prize! Tap the one you want.",
        "¡Ganaste un premio! Toca el que quieras."
    );

    private static readonly Line Gift = new("This prize is for you!", "¡Este premio es para ti!");

    private static readonly Backdrop View = new("Rewards", Homes.PrizeSky);
    private static readonly Sprite Cloud = Drawn.Sprite("Cloud", WorldProps.PrizeCloud);
    private static readonly Sprite MiniCloud = Drawn.Sprite("Mini Cloud", s => s.Cloud(0, 0, 0.6f));

    /// <summary>
    /// The chest falls from 10 units up in half a second, squashes and settles by 1, then rocks
    /// from 1.1, and the lid flies open from 2.1 to 2.4. The clip finds the lid by name, so the
    /// child object must stay "Lid". It holds its last pose, which keeps the chest open.
    /// </summary>
    private static readonly AnimationClip ChestIn = new AnimationClip("Reward_Chest_In", 2.5f, ClipEnd.Hold)
        .Eased(Ease.InQuad)
        .Move("", (0, 0, 10), (0.5f, 0, 0))
        .Eased(Ease.InOutSine)
        .Stretch("", (0.5f, 1, 1), (0.6f, 1.2f, 0.78f), (0.8f, 0.94f, 1.08f), (1, 1, 1))
        .Rotate("", [.. PropMoves.ToAndFro(0.12f, 5, 7).Select(key => (key.Time + 1.1f, key.Value))])
        .Rotate("Lid", (2.1f, 0), (2.4f, 38))
        .Move("Lid", (2.1f, 0, 0), (2.4f, -0.5f, 1.05f));

    private readonly SceneObject chestObject;
    private readonly Touchable[] clouds;
    private readonly Segment gift;
    /// <summary>
    /// Both are empty until Present fills them. The gift script is built earlier but reads them
    /// only while it plays.
    /// </summary>
    private SceneObject? given;
    private Action? afterGift;

    /// <param name="choose">Told 0 for the left cloud and 1 for the right.</param>
    public RewardShow(IReadOnlyList<Sprite?> prizes, Action<int> choose)
    {
        Stage = new HubStage(View, Music.Title, PlayingChild.Language) { KeyHintPlace = UnderTheStars };
        chestObject = Stage.Picture("Chest", Drawn.Sprite("Chest", WorldProps.Chest), 640, 680);
        chestObject.Add(new Animator { States = new AnimationSet(ChestIn) });
        // A child of the chest, so it falls, stretches and sinks with it.
        new SceneObject("Lid", chestObject) { LocalPosition = Drawn.Step(0, -126) }.Add(
            new SpriteRenderer { Sprite = Drawn.Sprite("Lid", WorldProps.ChestLid) }
        );
        clouds = [.. prizes.Select((prize, side) => Carry(prize, side, choose))];
        RaiseStars();
        Stage.Finish();
        // Hidden but left in their final places, which ReleaseClouds reads as the destinations.
        foreach (var cloud in clouds)
            cloud.Owner.Active = cloud.IsOn = false;

        // The waits follow the chest's clip: 0.15 + 0.35 puts the landing sound at 0.5, and
        // another 1.6 puts the burst at 2.1, as the lid opens. The clouds leave at 3.0 and can be
        // tapped at 3.8, when they have arrived.
        var show = Stage
            .Script.Begin()
            .Wait(0.15)
            .Sound(Sounds.SlideDown)
            .Wait(0.35)
            .Sound(Sounds.Boing)
            .Wait(1.6)
            .Sound(Sounds.Magic)
            .Signal(() => Fx.StarBurst.InFront.PlayAt(Mouth))
            .Wait(0.9)
            .Sound(Sounds.Whoosh)
            .Signal(ReleaseClouds)
            .Wait(cloudSizeUpAnimationDuration)
            .Signal(() => clouds.Switch(true))
            .Say(Prompt)
            .Signal(Stage.Rest);
        gift = Stage
            .Script.Begin()
            .Sound(Sounds.Magic)
            .Signal(BringGift)
            .Wait(cloudSizeUpAnimationDuration)
            .Say(Gift)
            .Wait(cloudSizeUpAnimationDuration)
            .Signal(() => afterGift?.Invoke());
        Stage.Play(show);
    }

    public HubStage Stage { get; }

    private static Vector2 Mouth => Drawn.OnStage(640, 540);

    /// <summary>Takes no more choices, and falls silent.</summary>
    public void Close()
    {
        clouds.Switch(false);
        Stage.Rest();
    }

    /// <summary>Shows a child who has not chosen which prize is theirs now.</summary>
    public void Present(int side, Action then)
    {
        (given, afterGift) = (clouds[side].Owner, then);
        // With two clouds, 1 - side is the other one: 0 gives 1 and 1 gives 0.
        _ = clouds[1 - side].Owner.FadeTo(0, cloudSizeUpAnimationDuration);
        Stage.Play(gift);
    }

    private void BringGift()
    {
        const float GiftScale = 1.5f;
        given!.MoveTo(Vector2.Zero, cloudSizeUpAnimationDuration);
        given!.ScaleTo(GiftScale, cloudSizeUpAnimationDuration);
        Fx.StarBurst.InFront.PlayAt(Vector2.Zero);
    }

    private Touchable Carry(Sprite? prize, int side, Action<int> choose)
    {
        var cloud = Stage.Picture(side == 0 ? "Left Reward" : "Right Reward", Cloud, 0, 0);
        cloud.Position = new(side == 0 ? -CloudsApart : CloudsApart, 0);
        cloud.Add(new Animator { States = new AnimationSet(PropMoves.Hover) });
        // A prize without a picture shows a gold star, so its cloud is never empty and can still
        // be chosen.
        new SceneObject("Prize", cloud).Add(
            new SpriteRenderer
            {
                Sprite = (prize ?? Controls.GoldStar).WithPivot(0.5f, 0.5f).Fitted(PrizeSize, PrizeSize),
            }
        );
        return Stage.Touch(
            cloud,
            Bounds.Around(Vector2.Zero, new(4.2f, 3.4f)),
            new Touchable { Touched = () => choose(side) }
        );
    }

    /// <summary>The child's picture and the three stars that earned the prize.</summary>
    private void RaiseStars()
    {
        var starSetTransform = new SceneObject("Star Set", Stage.Root) { Position = Drawn.OnStage(640, 240) };
        var photo = new RoundedPicture(starSetTransform, Drawn.Step(-150, 0), 1.2f, 0.6f);
        photo.Show(PlayingChild.Picture);
        // The first three stars stand at -40, 60 and 160, to the right of the photo at -150.
        for (var star = 0; star < DataController.GamesPerReward; star++)
            new SceneObject("Star", starSetTransform) { LocalPosition = Drawn.Step(-40 + 100 * star, 0) }.Add(
                new SpriteRenderer { Sprite = Controls.GoldStar.Fitted(1.1f, 1.1f) }
            );
        starSetTransform.MoveBy(Drawn.Step(0, -160), starSetMoveDuration).Ease(Ease.Linear);
    }

    private void ReleaseClouds()
    {
        const double ChestLingers = 1.4;
        foreach (var cloud in clouds.Select(cloud => cloud.Owner))
        {
            // The resting place must be read before the next line moves the cloud to the chest's
            // mouth. The tilt follows from it: the left cloud at -4 starts at -40 degrees, the
            // right one at 40, and both level out in flight.
            var place = cloud.Position;
            (cloud.Active, cloud.Position, cloud.Scale, cloud.Rotation) = (true, Mouth, new(0.1f), 10 * place.X);
            cloud.MoveTo(place, cloudSizeUpAnimationDuration);
            cloud.ScaleTo(1, cloudSizeUpAnimationDuration);
            cloud.RotateTo(0, cloudSizeUpAnimationDuration);

            // Each cloud gets a small puff that drifts outwards to 6.4 units from the middle,
            // fading over 1.6 seconds, and is then destroyed.
            var puff = Stage.Picture("Mini Cloud", MiniCloud, 640, 540, SortingLayer.Background);
            puff.MoveTo(new(place.X * 1.6f, -2.4f), 2 * cloudSizeUpAnimationDuration);
            puff.FadeTo(0, 2 * cloudSizeUpAnimationDuration).Then(puff.Destroy);
        }
        // Counted from the clouds' release, so they have been in place for 0.6 seconds when the
        // chest starts to sink out of view.
        Stage.Timeline.After(
            ChestLingers,
            () => chestObject.MoveBy(new(0, -8), chestDropDuration).Ease(Ease.InBack).Then(chestObject.Destroy)
        );
    }
}
