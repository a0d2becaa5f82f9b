/*
 * Stages the last round in two steps, then the ending. The question section offers a draggable
 * key; when that reaches the lock, its callback jumps to the "unlocked" section, which asks the
 * lesson's real question and lets the door be tapped. A right tap opens the door, and the ending
 * brings the friends out of it. All of this is set up in the constructor, which must make the door
 * before Unlock uses it as the drag's target.
 */
namespace Tembra.Games.Named.Welcome;

/// <summary>
/// The last round and the ending: the child drags a key to a door and taps it, and out come the friends.
/// </summary>
internal sealed class DoorToFriends
{
    /// <summary>Seconds that the child gets after each of the two times that Zuvo asks for the key.</summary>
    private const double Patience = 10;
    private const float ChestAsideScale = 0.48f;

    private static readonly Vector2 DoorFoot = new(2.9f, -2.9f);
    /// <summary>
    /// Comes to (2.9, -1). The key's flight, the poof, the sparkles and the pointing hand are all
    /// placed from it, so moving DoorFoot moves them too.
    /// </summary>
    private static readonly Vector2 Keyhole = DoorFoot + new Vector2(0, 1.9f);

    /// <summary>In front of the teddy bear, where it leaves room for the friends.</summary>
    private static readonly Vector2 ChestAside = new(-4.25f, -4.25f);

    /// <summary>
    /// Where the key rests once it has sprung out of the chest, and so where it floats back to
    /// after a failed drag.
    /// </summary>
    private static readonly Vector2 KeyPlace = new(-1.9f, 0.9f);

    /// <summary>From the back to the front.</summary>
    private static readonly (Character Who, Vector2 Place, float Size)[] Friends =
    [
        (Character.DrPlimbo, new(-1.6f, -1.5f), 0.72f),
        (Character.Qaro, new(0.3f, -1.5f), 0.72f),
        (Character.Sovi, new(-2.3f, -3.9f), 0.8f),
        (Character.Borro, new(-0.4f, -3.9f), 0.8f),
        (Character.Tazlo, new(1.5f, -3.9f), 0.8f),
    ];

    private static readonly Line DragTheKey = new("Drag the key to the door.", "Arrastra la llave hasta la puerta.");

    private readonly Stage stage;
    private readonly StagedRound round;
    private readonly SceneObject door;

    public DoorToFriends(Stage stage, Welcome_To_Tembra_ChallengerController game, SceneObject chest)
    {
        (this.stage, round) = (stage, stage.Rounds[^1]);
        door = stage.Prop(WelcomeArt.LockedDoor, DoorFoot, parent: round.Group, order: -3);
        game.opp4HandRefPosition.Position = Keyhole + new Vector2(0.5f, -0.3f);
        // The chest comes from the rounds before and stays in view, so it is moved and shrunk here
        // rather than made anew.
        round.Prepare(() =>
        {
            Fx.Poof.PlayAt(Keyhole, scale: 3);
            chest.MoveTo(ChestAside, 0.6);
            chest.ScaleTo(ChestAsideScale, 0.6);
        });

        // The lesson's question is added to the section that Unlock returns, so it is heard after
        // "The key fits!" and not while the key is still to be dragged.
        Unlock(game).Speech.Say(round.Lesson.Question).Show(game.pinkHand);
        round.Tapped(door, round.Lesson.Right[0]);
        round.Outcome(section =>
            section
                .Before.Sound(Sounds.Magic)
                .Swap(door, WelcomeArt.OpenDoor)
                .Effect(Fx.Sparkle, Keyhole, 2)
                .Cheer(stage)
                .Wait(0.6)
        );
        MeetTheFriends();
    }

    /// <summary>Puts the key's lesson before the question, and gives the section that follows it.</summary>
    private Section Unlock(ChallengeController game)
    {
        // This section ends with QuestionFinished, in place of the question section, whose end is
        // given to the key below.
        var unlocked = round.Section("unlocked", controller => controller.QuestionFinished);
        var thing = stage
            .Prop(Pictures.Key, KeyPlace, size: 2, round.Group, order: 6)
            .Touchable()
            .Animated(Motions.Bob)
            .Hidden();
        // The callback reads unlocked.Start only when the key arrives, not while the script is
        // still being written.
        var key = thing.Add(
            new DoorKey
            {
                door = door,
                keyhole = Keyhole,
                unlocked = () => game.JumpToSpecificTime(unlocked.Start),
            }
        );
        var drag = Move.Drag(thing, door);
        var hand = DemoHand.Repeating(drag);
        // The drag counts as a turn only between Offer and the start of the flight to the lock;
        // outside that span CanBeDragged is false.
        round.Turns.Add(new Turn(drag) { When = () => key.CanBeDragged });

        // The question has no end of its own: the key leaves it, by the child's hand or at last by itself.
        round.Question.End = key.Help;
        // Offer takes the key's position at that moment as its home, so it must wait until the
        // spring is over. A key brought to the lock during either wait jumps out of this section.
        // Otherwise both waits of 10 seconds pass, and Help flies the key in, after waiting for
        // the child to let go if it is being held.
        round
            .Question.Speech.Clear()
            .Sound(Sounds.Poof)
            .Say(new("A magic door! And here is its key.", "¡Una puerta mágica! Y aquí está su llave."))
            .Spring(thing, ChestAside + Vector2.UnitY)
            .Sound(Sounds.SlideUp)
            .Wait(0.9)
            .Signal(() => key.Offer(hand), "offer the key")
            .Say(DragTheKey)
            .Wait(Patience)
            .Say(new Line("Hold on to the key, and slide it over.", "Toca la llave y no la sueltes.") + DragTheKey)
            .Wait(Patience)
            .Say(Patter.Together);
        // What the child is asked in the question section is to drag, so that line stands here
        // instead of the lesson's question.
        stage.Key.Questions[round.Number] = DragTheKey;

        // The key is hidden only after its spin has had 0.8 seconds, and the door changes its
        // picture after that, so the key seems to have turned in it.
        unlocked
            .Before.Sound(Sounds.Snap)
            .Play(thing, Motions.Spin)
            .Wait(0.8)
            .Hide(thing)
            .Swap(door, WelcomeArt.UnlockedDoor)
            .Effect(Fx.Sparkle, Keyhole)
            .Sound(Sounds.Bell)
            .Cheer(stage)
            .Say(new("The key fits!", "¡La llave funciona!"));
        return unlocked;
    }

    private void MeetTheFriends()
    {
        var ending = stage.Ending;
        // Each friend adds a hop, a wait of half a second and a wave to the same section, so they
        // come out one after another in the order of the table. The cheers go into After, and so
        // follow the speech.
        foreach (var (who, place, size) in Friends)
        {
            var friend = who.Create(stage.Play);
            friend.Owner.Hidden().Position = place;
            ending
                .Before.Sound(Sounds.Hop)
                .Spring(friend.Owner, DoorFoot, size)
                .Wait(0.5)
                .Gesture(friend, Gestures.Wave);
            ending.After.Gesture(friend, Gestures.Cheer);
        }
        // Stands after the loop so that the cheer is queued behind the last friend's wave.
        ending.Before.Cheer(stage);
        ending.Speech.Say(
            new(
                "These are my friends. They all want to play with you! Behind every door there is a new game. Let's go and find one!",
                "Estos son mis amigos. ¡Todos quieren jugar contigo! Detrás de cada puerta hay un juego nuevo. ¡Vamos a buscar uno!"
            )
        );
        ending.After.Sound(Sounds.Applause).Effect(Fx.Firework, new Vector2(-1, 2.5f)).Wait(1.5);
    }
}
