/*
 * Furnishes the workshop on the moon, with Zuvo as a second host who can be chatted with. The
 * hammer is a plain prop with a clip, but the bookshelf and the robot arm are put together from
 * several objects, whose clips move the children by name or path. Furnish builds them all and ties
 * each to a handler that plays its clip and sound through the base class. Renaming a child object
 * means changing the path in its clip as well.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Characters;
using Tembra.Art.Journey;
using Tembra.Art.Sketching;
using Tembra.Art.Sound;
using Tembra.Art.Speech;
using Tembra.Art.Things;

namespace Tembra.App.Hub.Worlds;

/// <summary>
/// Dr Plimbo's workshop on the moon, where Zuvo has come along: a hammer, a lively bookshelf and a robot arm.
/// </summary>
public sealed class Dr_Plimbo_LunarWorkshopGameController() : ZoneGameController(Plan)
{
    private const int FirstVisitTimeLimit = 80;
    /// <summary>
    /// The movements of the arm are worked out from this length, so changing it keeps them in step
    /// with the clip. The waits in robotArmJumpTime are set apart from it.
    /// </summary>
    private const float DanceTime = 4.5f;
    private const string BounceOut = "3Creatures_BounceOut";

    private static readonly ZonePlan Plan = new(
        Zone.LunarWorkshop,
        Realm.LunarWorkshop,
        new("Lunar Workshop", Homes.Workshop)
    )
    {
        Door = Art.Journey.Doors.Hatch,
        DoorLevel = 530,
        Welcome = new(
            "You flew all the way to the moon! I am Doctor Plimbo. Welcome to my workshop!",
            "¡Volaste hasta la luna! Soy el doctor Plimbo. ¡Este es mi taller!"
        ),
        Greetings =
        [
            new("Ah, my best helper is here!", "¡Ah, llegó mi mejor ayudante!"),
            new("What will we discover today?", "¿Qué vamos a descubrir hoy?"),
        ],
        Chat =
        [
            new("Every invention starts with a question.", "Todo invento empieza con una pregunta."),
            new("Something is giggling behind my books.", "Oigo una risita detrás de mis libros."),
        ],
    };

    private static readonly Line Invitation = new(
        "There is so much to discover up here.",
        "Aquí arriba hay mucho por descubrir."
    );
    private static readonly Line RobotDances = new("My robot loves to dance!", "¡A mi robot le encanta bailar!");

    private static readonly Line[] ZuvoChat =
    [
        new("I can see my tree house from here!", "¡Desde aquí veo mi casa del árbol!"),
        new("We built that rocket together!", "¡Construimos ese cohete en equipo!"),
    ];

    private static readonly AnimationClip HammerWiggle = PropMoves.Wiggle("Hammer_Wiggle", 24);

    /// <summary>
    /// Each part swings on its own: the arm and forearm in steps of 4.5 / 9 = 0.5, the claw in
    /// shorter ones of 4.5 / 17, about 0.26. In each track the step times one more than the count
    /// gives the full 4.5, as with 0.5 × (8 + 1). The paths must match the names given in
    /// AddRobotArm.
    /// </summary>
    private static readonly AnimationClip RobotDance = new AnimationClip("RoborHandDance", DanceTime)
        .Rotate("", PropMoves.ToAndFro(DanceTime / 9, 22, 8))
        .Rotate("Forearm", PropMoves.ToAndFro(DanceTime / 9, -55, 8))
        .Rotate("Forearm/Claw", PropMoves.ToAndFro(DanceTime / 17, 40, 16));

    /// <summary>
    /// Worked out at each reading, so it follows childFirstTimeVisit. Later visits keep the limit
    /// of the base class.
    /// </summary>
    protected override int TimeLimit => childFirstTimeVisit ? FirstVisitTimeLimit : base.TimeLimit;

    protected override Line Quest => Invitation;

    protected override bool SitsOnReturn => false;

    protected override void Furnish()
    {
        Chatting(Stage.Host(Character.Zuvo, 306, 730, 0.72f), ZuvoChat);
        Add(Stage.Prop("Hammer", Pictures.Hammer.Standing(100), 690, 650, HammerWiggle), PlayHammerAnimations);
        AddBookshelf();
        AddRobotArm();
    }

    /// <summary>
    /// Makes a drawn child whose position is relative to its parent, so it moves along when the
    /// parent does. Returns the new object itself, so that another can be hung on it.
    /// </summary>
    private static SceneObject Attach(string name, SceneObject parent, Action<Sketch> draw, float x, float y) =>
        new SceneObject(name, parent) { LocalPosition = Drawn.Step(x, y) }
            .Add(new SpriteRenderer { Sprite = Drawn.Sprite(name, draw) })
            .Owner;

    private void AddBookshelf()
    {
        // Handed to the shelf while still without movements, because the creatures need the shelf
        // as their parent before their tracks can be written. The loop then adds those tracks to
        // this same clip.
        var bounce = new AnimationClip(BounceOut, 2.2f);
        var shelf = Stage.Prop("Bookshelf", Drawn.Sprite("Bookshelf", WorldProps.Bookshelf), 1160, 362, bounce);
        foreach (var (index, ink) in new[] { Paints.Rose, Paints.Lemon, Paints.Mint }.Index())
        {
            var creature = Attach($"Creature {index + 1}", shelf.Owner, s => WorldProps.Moonling(s, ink), 0, -60);
            // Each creature starts later and lands further left than the one before: starts of 0,
            // 0.15 and 0.3, and reaches of -2.2, -3.7 and -5.2. The last finishes its path at 0.3
            // + 1.7 = 2, before all are hidden at 2.1 and the clip ends at 2.2.
            var (start, reach) = (0.15f * index, -2.2f - 1.5f * index);
            // Hidden until the clip shows it, so that nothing peeps out before the shelf is
            // touched.
            creature.Active = false;
            bounce
                .Show(creature.Name, (0, false), (start, true), (2.1f, false))
                .Move(
                    creature.Name,
                    (start, 0, 0),
                    (start + 0.3f, reach / 3, 1),
                    (start + 0.8f, reach, -4.4f),
                    (start + 1.2f, reach - 0.6f, -3),
                    (start + 1.7f, reach - 1.2f, -7)
                );
        }
        Add(shelf, BookshelfAnimations);
    }

    private void AddRobotArm()
    {
        var arm = Stage.Prop(
            "Robot Arm",
            Drawn.Sprite("Arm", s => WorldProps.ArmLink(s, Paints.Lemon)),
            150,
            166,
            RobotDance
        );
        // Hangs on the arm, and the claw hangs on it in turn, so a swing of the arm carries both
        // along. This nesting is what the path Forearm/Claw follows.
        var forearm = Attach("Forearm", arm.Owner, s => WorldProps.ArmLink(s, Paints.Tangerine), 0, 84);
        Attach("Claw", forearm, WorldProps.Claw, 0, 84);
        // The touch area is set by hand to 1.4 by 3.1, moved 1.5 down from the arm's origin, so
        // that it reaches well below it.
        var reach = arm.Owner.Require<BoxCollider>();
        (reach.Size, reach.Offset) = (new(1.4f, 3.1f), new(0, -1.5f));
        // Waits for the dance to get going before the host speaks, then sounds the robot again and
        // signals PromptFinished after a last pause. Written once, and replayed at each touch.
        var robotArmJumpTime = Stage
            .Script.Begin()
            .Wait(0.8)
            .Say(RobotDances, Host)
            .Sound(Sounds.Robot)
            .Wait(1.6)
            .Signal(PromptFinished);
        Add(arm, _ => RobotArmAnimations(arm, robotArmJumpTime));
    }

    private void PlayHammerAnimations(Touchable hammer) =>
        PlayAnimationWithAudio(hammer, HammerWiggle.Name, Sounds.Squeak);

    private void BookshelfAnimations(Touchable shelf) => PlayAnimationWithAudio(shelf, BounceOut, Sounds.Boing);

    private void RobotArmAnimations(Touchable arm, Segment robotArmJumpTime) =>
        PlayAnimationWithAudio(arm, RobotDance.Name, Sounds.Robot, robotArmJumpTime);
}
