/*
 * Builds a sorting game in a single round: six pictures are dragged to three stops on a drawn map,
 * two to a stop. The index of a stop in Stops ties the landmarks, the drop areas and the entries
 * of Things together. Build works in order of need: landmarks, the areas placed beneath them, the
 * things sorted into those areas, then the controller that is handed all of these. The intro is a
 * chain of script sections that a green button moves along, and the section "placed" sits at a
 * fixed time that the controller also knows.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.ZoneSorting;
using static Tembra.Games.Challenge.Game549.Override_Game_549_ChallengeController;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game549;

/// <summary>
/// The child finishes a map of the island, on which two things belong at each of the trail's three stops.
/// </summary>
public sealed class Game549Scene() : ChallengeScene(549, Setting.Lagoon.Without("hut"), new ReadingAMap(level: 3))
{
    private const float TimeLimit = 180;
    /// <summary>
    /// A thing has three scales in turn: 0.6 while it waits, 0.65222 while it is held, which PickUp
    /// sets, and 0.4 in its zone.
    /// </summary>
    private const float WaitingScale = 0.6f;
    private const float PlacedScale = 0.4f;
    /// <summary>
    /// Measured from the middle stop, so stops 0, 1 and 2 stand at x = -3.3, 0 and 3.3.
    /// </summary>
    private const float StopsApart = 3.3f;
    private static readonly Vector2 MapPlace = new(0, 1.15f);

    /// <summary>
    /// Listed from left to right along the trail, since the index gives the position. Where is
    /// spoken for the landmark, as the clue of a thing that belongs there, and after a wrong drop,
    /// so it has to make sense in all three.
    /// </summary>
    private static readonly (Thing Place, Line Where)[] Stops =
    [
        (Pictures.Tent, new("It comes before the pond.", "Está antes del estanque.")),
        (Pictures.Pond, new("It comes right after the tent.", $"Está justo después de {Pictures.Tent.Spanish.The}.")),
        (Pictures.Cave, new("It comes after the pond.", "Está después del estanque.")),
    ];

    /// <summary>
    /// Stop is an index into Stops. Each index occurs twice (pillow and backpack 0, frog and duck
    /// 1, bat and bear 2) because a stop has two zones; a third thing for one stop would find no
    /// room.
    /// </summary>
    private static readonly (Thing Thing, int Stop)[] Things =
    [
        (Pictures.Frog, 1),
        (Pictures.Bat, 2),
        (Pictures.Pillow, 0),
        (Pictures.Bear.With(Actor.Bear.Portrait), 2),
        (Pictures.Backpack, 0),
        (Pictures.Duck, 1),
    ];

    /// <summary>Its bays lie where the trail runs from stop to stop.</summary>
    private static readonly Form Island = Forms.Curve(
        "M-398 20C-412-60-392-158-300-162C-214-166-206-118-132-118C-70-118-66-164 0-164C66-164 70-118 132-118"
            + "C206-118 214-166 300-162C392-158 412-60 398 20C392 90 408 150 370 168Q185 180 0 170Q-185 180-370 168"
            + "C-408 150-392 90-398 20Z"
    );

    /// <summary>
    /// Later shapes cover earlier ones, so the order is sea, pale shoreline, island, side strips
    /// and last the two arrows.
    /// </summary>
    private static Sprite Paper =>
        Composed.Drawn(
            "island map",
            860,
            400,
            s =>
            {
                s.Bold(Forms.Box(-418, -188, 836, 376, 8), 0x9FDDF0);
                s.Edge(Island, Ink.White.Alpha(0.7f), 14);
                s.Bold(Island, 0xF8E7BC, 4);
                s.Bold(Forms.Box(402, -196, 26, 392, 12).Paired, 0xE2BE7C);
                foreach (var x in (float[])[-132, 132])
                    using (s.At(x, -80))
                        s.Line("M-28 0H26M10-15L27 0L10 15", new Ink(Palette.Red), 9);
            }
        );

    private static readonly Line FindIt = new("Find its place.", "Busca su lugar.");

    public override Sprite Icon => Pictures.Map;

    /// <summary>
    /// The whole sorting counts as one round, which is why Build reads and changes Rounds[0].
    /// </summary>
    protected override int RoundCount => 1;

    protected override Line Story =>
        new("Every place on my map needs two pictures!", "¡A mi mapa le faltan dos dibujos en cada lugar!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new("Where does each one belong on the map?", "¿Dónde va cada dibujo en el mapa?"),
            Hint = new("Tap a picture to hear a clue.", "Toca un dibujo para oír una pista."),
            Explanation = new("Now every place has its two pictures.", "Ahora cada lugar tiene sus dos dibujos."),
        };

    /// <summary>
    /// The landmarks must exist before the clearings, which take their positions from them, and
    /// both before the controller, which keeps them.
    /// </summary>
    protected override void Build(Stage stage)
    {
        // The stage and the controller share this one keyboard. The controller ends a drag and
        // switches off colliders through it, which would miss the child's actual drag if it held
        // another instance.
        var keyboard = new Override_Game_549_KeyboardAccessibilityManagerGenericScript();
        stage.Keyboard = keyboard;
        stage.EndsWith(Kept.LastRound);
        (stage.Rules.maxDurationForChallenge, stage.Key.ScoreWithMistakes) = (TimeLimit, 100);
        // Ends with the hint that Adapted has put into the round, so a new hint there changes
        // these instructions too.
        stage.HowToPlay = new Line("Drag it to its place.", "Arrástralo a su lugar.") + stage.Rounds[0].Lesson.Hint;

        // Order -11 keeps the paper behind the landmarks, which are at -10.
        stage.Prop(Paper, MapPlace, order: -11).HeldUp(stage);
        SceneObject[] landmarks = [.. Stops.Select((_, stop) => Landmark(stage, stop))];
        SceneObject[] groups = [.. landmarks.Select(landmark => Clearing(stage, landmark))];
        // Groups are addressed by entry.Stop, so they must keep the order of Stops. The result,
        // the things still to come, goes to the controller as nextOptions and is brought in as
        // others are placed.
        var later = stage.OfferToSort(
            [
                .. Things.Select(entry => new SortedThing(
                    entry.Thing,
                    entry.Stop,
                    Named(entry.Thing) + DragIt(entry.Thing) + Stops[entry.Stop].Where,
                    Patter.TryAgain + FindIt + Stops[entry.Stop].Where
                )),
            ],
            groups,
            Layout.Row(-2.7f, width: 8.4f).Places(ZoneSortingController.SlotCount, 0),
            thing => Cards.Picture(thing, Hue.Orange).Fitted(3.3f, 3.3f),
            time => new Override_Game_549_InteractionManager { audioTineOnTimeline = time }
        );
        stage.Rounds[0].Options.ForEach(option => option.Object.Scale = new(WaitingScale));
        stage.Rules.timeoutType = TimeoutCategory.Skip;

        // Zones are listed area by area, left before right: 0 and 1 belong to stop 0, 2 and 3 to
        // stop 1, 4 and 5 to stop 2.
        var game = stage.Controller(
            new Override_Game_549_ChallengeController
            {
                dropZones =
                [
                    .. from area in groups
                    from x in (float[])[-0.72f, 0.72f]
                    select area.ZoneAt(new(x, 0), PlacedScale),
                ],
                nextOptions = later,
                gameObstacle = landmarks,
                _dropKeyboardManagerGenericScriptGame549 = keyboard,
            }
        );

        // The controller's ReturnTime chooses between the same two constants by language, so its
        // jump lands on this section. Both choices have to change together.
        var placed = stage.Script.Pinned(
            "placed",
            stage.Language == Language.English ? _timelineJumpTimeEng : _timelineJumpTimeEsp
        );
        placed.Speech.Say(Patter.KeepGoing);
        placed.End = game.QuestionFinished;
        WalkTheTrail(stage, game, landmarks);
    }

    /// <summary>Who has tapped a thing might else go on to tap its place.</summary>
    private static Line DragIt(Thing thing) =>
        new("Drag it to its place.", thing.Spanish.Agree("Arrástralo a su lugar.", "Arrástrala a su lugar."));

    private static SceneObject Landmark(Stage stage, int stop)
    {
        // For stop 0 this gives x = 3.3 * (0 - 1) = -3.3 and y = 1.15 + 1.05 = 2.2.
        var prop = stage.Prop(
            Stops[stop].Place,
            MapPlace + new Vector2(StopsApart * (stop - 1), 1.05f),
            size: 2,
            order: -10
        );
        prop.Tag = FocusTags.ExtraOptionsDD;
        return stage.Obstacle(
            prop,
            Named(Stops[stop].Place) + Stops[stop].Where,
            time => new ObstacleInteractionManager_Game_549 { audioTineOnTineline = time }
        );
    }

    /// <summary>The room under a landmark. A drop on the landmark itself counts too.</summary>
    private static SceneObject Clearing(Stage stage, SceneObject landmark)
    {
        var area = stage.DropZone(
            landmark.Position - Vector2.UnitY * 2.1f,
            stage.Furniture.Slot(244, 140),
            size: 3.05f
        );
        // Centred 1.1 up and 3.2 high, the box runs from -0.5 to 2.7 on the area's scale, which
        // takes in the landmark 2.1 above.
        var box = area.Require<BoxCollider>();
        (box.Size, box.Offset) = (new Vector2(2.8f, 3.2f), new Vector2(0, 1.1f));
        return area;
    }

    /// <summary>The intro has three steps, with a press of the green button between them.</summary>
    private static void WalkTheTrail(Stage stage, ChallengeController game, SceneObject[] landmarks)
    {
        var (trail, start) = (stage.Script.Section("the trail"), stage.Script.Section("start"));
        var button = stage.GreenButton().Animated(Motions.Breathe);
        button.Tag = FocusTags.ExtraOptionsDD;
        // The count starts at -1, so the first press raises it to 0 and jumps to the trail, and
        // the second raises it to 1 and jumps to the start. After that IsOpen is false, as 2 < 2
        // fails.
        var green = button.Add(
            new GreenButtonManager_Game_549
            {
                introGreenBtnJumpTime = [trail.Start, start.Start],
                greenBtnTapAudio = Sounds.Click,
            }
        );

        // Sets the count to the trail's own entry whenever the trail plays. Should it begin
        // without a press, the next press still leads to the start and not to the trail again.
        trail.Before.Signal(() => green.IncrementTapCount(0), nameof(green.IncrementTapCount));
        trail.Speech.Say(new Line("Follow the arrows.", "Sigue las flechas."));
        foreach (var (landmark, stop) in landmarks.Zip(Stops))
            trail.Speech.Play(landmark, Motions.Pulse).Say(Named(stop.Place));
        Line goOn = new("Tap the green button to go on.", "Toca el botón verde para seguir.");
        // With isDone always false, the reminder has no condition of its own that ends it; the
        // button's jump moves the intro on.
        var reminder = IntroReminder.On(stage, goOn, isDone: () => false);
        // The intro and the trail both stop to wait for a press. The start section does not, and
        // runs on into the game.
        foreach (var step in (Section[])[stage.Intro, trail])
        {
            step.After.Say(goOn).Play(button, Motions.Pulse);
            step.End = reminder.AwaitChild;
            // Adds one tap per wait, held back until the timeline has paused, since the section is
            // still speaking before that.
            stage.Key.Intro.Add(
                new Turn(Move.Tap(button)) { When = () => game.timeLineControllerInstance.isTimelinePaused }
            );
        }
        // The button goes before the game begins, as its presses are used up by now.
        start.Before.Effect(Fx.Poof, button).Hide(button).Wait(0.4);
        start.End = game.IntroFinished;
    }
}
