/*
 * Builds a train whose three carts carry the answers, and the balloon finale that follows the last
 * round. The layout Train places both answers and carts, so the two line up. After the finale the
 * script goes to the section for popped balloons, whose start the controller also holds, and from
 * there to the ending, in which the train rolls off with its guests. Engine, carts and guests hang
 * under one object so that a single move takes them all.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game666;

/// <summary>
/// In the hills, the child finds the rhyme that rides the party train, and pops its balloons at the end.
/// </summary>
public sealed class Game666Scene() : ChallengeScene(666, Setting.Hills, new Rhymes(level: 4))
{
    /// <summary>
    /// Number of answers as well as of carts. Guests are paired with the carts one to one, so a
    /// change here needs as many guests.
    /// </summary>
    private const int Carts = 3;
    private const int BalloonCount = 5;
    private const float Rails = -2.7f;
    /// <summary>
    /// Height above the rails at which answers and guests stand: -2.7 + 1.15 = -1.55.
    /// </summary>
    private const float Deck = 1.15f;
    private const double LeavingTime = 2;

    /// <summary>They come for the balloons, and then the train leaves with them.</summary>
    private static readonly Thing[] Guests = [Pictures.Rabbit, Pictures.Bear, Pictures.Pig];

    private static readonly Layout Train = Layout.Row(Rails + Deck, width: 7.5f, x: 1.5f) with { Anchor = 0.02f };

    /// <summary>
    /// The confetti is a cue of the clip, played at the position of the object that is animated, so
    /// each balloon needs its own burst object in its place.
    /// </summary>
    private static readonly AnimationClip Burst = new AnimationClip("burst", 0.2f, ClipEnd.Hold).Cue(
        0.01f,
        place => Fx.Confetti.PlayAt(place.Position)
    );

    private static readonly Sprite Track = Drawn.Sprite("party track", s => s.Track(0, 0, 1320));

    public override Sprite Icon => Pictures.Train;

    protected override Line Story => new("All aboard the party train!", "¡Todos a bordo del tren de la fiesta!");

    /// <summary>The answers ride a train, so no train is offered.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Train);

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new Vector2(0, 2.5f), new Vector2(5, 3.4f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                Count = Carts,
                On = Holders.Crate,
                Size = new(2.2f),
                Layout = Train,
                Input = () => new Override_Game_666_InteractionManager(),
            }
        );
        // Belongs to the backdrop and not to the train, so the track stays when the train leaves.
        stage.Prop(Track, new Vector2(0, Rails), parent: stage.Backdrop, order: -12);
        var train = new SceneObject("Party train", stage.Play);
        // The pivot is near the bottom of the picture, which lets the engine be placed by the
        // height of the rails.
        var engine = stage.Prop(
            Pictures.Train.Sprite.WithPivot(0.5f, 0.05f),
            new Vector2(-3.7f, Rails),
            size: 3,
            train,
            order: -6
        );
        // The section is made before the controller, which takes its start as
        // AfterBallonPoppedJumpTime.
        var (party, popped) = (new SceneObject("Balloons", stage.Play), stage.Script.Section("balloons popped"));
        SceneObject[] balloons =
        [
            .. Layout
                .Arc(1.4f, rise: 0.9f)
                .Places(BalloonCount, 0)
                .Select((at, index) => Balloon(stage, Hue.At(index), at, party)),
        ];
        // The carts take only their x from Train. Their y is replaced by Rails, because a cart's
        // pivot is at its wheels while the layout is at deck height.
        var game = stage.Controller(
            new Override_Game_666_ChallengeController
            {
                trainCart =
                [
                    .. Train
                        .Places(Carts, 0)
                        .Select(
                            (at, place) =>
                                stage
                                    .Prop(Cart(Hue.At(place)), at with { Y = Rails }, parent: train, order: -7)
                                    .OnPlate()
                        ),
                ],
                game_666_BallonsDataHolder = new(balloons)
                {
                    AfterBallonPoppedJumpTime = popped.Start,
                    balloonPopSound = Sounds.Pop,
                },
            }
        );
        stage
            .Every(round => round.Correct.Before)
            .Sound(Sounds.TrainWhistle)
            .Play(engine, Motions.Squash)
            .Effect(Fx.Poof, new Vector2(-4.5f, -0.4f));

        var finale = stage.Finale(party, new("Pop all the balloons!", "¡Revienta todos los globos!"));
        foreach (var (guest, cart) in Guests.Zip(game.trainCart))
        {
            // The cart is the parent, so the guest rides along when the train leaves. It is hidden
            // until the finale brings it in.
            var passenger = stage
                .Prop(guest.Sprite.OnItsFeet(), cart.Position + Vector2.UnitY * Deck, 1.7f, cart)
                .Hidden();
            finale.Before.Enters(passenger);
        }
        finale.Before.Signal(game.BallonsWiggleActivate);
        stage.Reunites(
            round =>
                Cards
                    .Blank(Hue.At(round.Index), 230, 136)
                    .With(Groups.Line(round.Lesson.Shown[0], round.Right.Choice.Picture)),
            level: -4.3f
        );
        // Both this jump and the controller's own jump time lead to the start of the same section,
        // so the ending is reached through it either way.
        finale.After.Signal(game.AwaitPops).Wait(0.1).Signal(game.BallonsInteractionAndColliderDeactivate).GoTo(popped);
        // The wait is as long as the move, so the ending lasts until the train has covered its 18
        // units to the left.
        stage.Ending.After.Sound(Sounds.TrainWhistle).Move(train, new Vector2(-18, 0), LeavingTime).Wait(LeavingTime);
        popped.Before.Wait(0.6);
        popped.Then(stage.Ending);
        // A balloon can be tapped only while its collider is on. It starts switched off, and so
        // these turns are not offered before the balloons are opened.
        stage.Key.Ending.AddRange(
            balloons.Select(balloon => new Turn(Move.Tap(balloon)) { When = () => balloon.Require<Collider>().Enabled })
        );
    }

    /// <summary>
    /// Each balloon gets a place of its own that holds the swaying animator, the balloon and its
    /// burst. Swaying the place leaves the balloon's own transform free.
    /// </summary>
    private static SceneObject Balloon(Stage stage, Hue hue, Vector2 at, SceneObject party)
    {
        var place = new SceneObject($"Place of the {hue} balloon", party) { Position = at };
        // Added disabled, so the balloon hangs still until the animator is switched on.
        place.Add(new Animator { States = new AnimationSet(Motions.Sway), Enabled = false });
        var balloon = stage.Prop(Holders.Balloon(hue), at, size: 2.9f, place).Touchable();
        // Keeps the balloon from being popped while the questions are still running.
        balloon.Require<Collider>().Enabled = false;
        balloon.Add(new Override_Game_666_InteractionManager());
        // It sits beside the balloon and not under it, so the burst does not depend on the balloon
        // staying visible. The name comes from the controller's constant, and both must agree.
        new SceneObject(Override_Game_666_ChallengeController.Burst, place).Add(
            new Animator { States = new AnimationSet(Burst), Enabled = false }
        );
        return balloon;
    }

    /// <summary>Hung with flags. Its pivot is on the rails, where a painted shade would pale with it.</summary>
    private static Sprite Cart(Hue hue) =>
        Drawn.Sprite(
            $"{hue} party cart",
            s =>
            {
                s.FlatWagon(0, 0, 184, deck: 94, new Ink(hue.Color), isShaded: false);
                // Subtracting 2.5 centres the six flags: they hang at -77.5, -46.5, -15.5, 15.5,
                // 46.5 and 77.5. Each is 28 wide, which leaves gaps of 3 and ends the row at 91.5
                // on either side. Another number of flags needs another middle.
                for (var flag = 0; flag < 6; flag++)
                    s.Bold(
                        Forms.Polygon(-14, 0, 14, 0, 0, 26).Moved(31 * (flag - 2.5f), -80),
                        Paints.Bright(flag + 1),
                        1
                    );
            }
        );
}
