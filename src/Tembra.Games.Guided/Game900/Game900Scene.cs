/*
 * Stages rounds in which a bus is driven along a road map to a star, framed by an intro and an
 * ending with the driver and his big bus. Build makes one RoadMap per round and hands the
 * controller lists drawn from them, in round order, which it indexes by challenge. The star and
 * the marker are single objects shared by the rounds, so the cues of each round have to place,
 * show and fade them anew. The driver and the host stand for the same character and are swapped by
 * hiding one and showing the other.
 */
using Tembra.Games.Sets.Roads;
using static Tembra.Games.Guided.Game900.Game_SpatialRelationship6_ChallengeController;

namespace Tembra.Games.Guided.Game900;

/// <summary>
/// Tazlo unrolls his maps, and the child drives his bus over, between, through, past and around things.
/// </summary>
public sealed class Game900Scene() : GuidedScene(900, Setting.Avenue, new RouteWords(level: 1))
{
    private const double ArrivalTime = 0.8;

    private static readonly Vector2 Kerb = new(-2.6f, -3.5f);

    public override Sprite Icon => Pictures.Bus;

    protected override Line Story =>
        new("All aboard! You can drive my bus today.", "¡Todos a bordo! Hoy tú manejas mi autobús.");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Rules.isFirstOppTutorial = false;
        (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.AutoComplete);
        stage.Keyboard.dragSpeed = 2;
        stage.HowToPlay = new Line(
            "Drag it along the road to the star.",
            "Arrástralo por el camino hasta la estrella."
        );

        // Each map gets an interaction manager of its own, and the order of the maps has to stay
        // that of the rounds.
        var maps = stage.Each(round => new RoadMap(
            stage,
            round,
            new Game_SpatialRelationship6_InteractionManager(),
            trail: 0xFFB12E
        ));
        var driver = Character.Tazlo.Create(new SceneObject("Driver") { Position = Kerb });
        // The big bus stands at the height of the last lane in the setting.
        var lane = stage.Scene.Setting.Place.Lanes[^1].Center.Y;
        var bigBus = stage.Standing(Pictures.Bus, new Vector2(1.6f, lane), size: 5.4f);
        var star = stage.Prop(Controls.GoldStar, Vector2.Zero, size: 1.4f, order: 2).Animated(Motions.Sway);
        // The star starts out transparent, because FadeInStar brings it in with each question.
        star.Picture().Alpha = 0;
        // The controller looks this effect up by name as a part of the star when an answer is
        // correct.
        Fx.StarBurst.Create(star);
        var marker = stage.Prop(Cars.BusFromAbove, Vector2.Zero, order: 5).Hidden();
        var game = stage.Controller(
            new Game_SpatialRelationship6_ChallengeController
            {
                allPaths = [.. maps.Select(map => new AllOppPathList([map.Road], [map.Checkpoint]))],
                InitialRoad = [.. maps.Select(map => map.Dashes)],
                roadToFadeIn = [.. maps.Select(map => map.Trail)],
                MapsToWiggle = [.. maps.Select(map => map.Landmark)],
                startingPosOfDrag = [.. maps.Select(map => map.Start)],
                star = star,
                busSprites = [bigBus],
                objectOnPath = marker,
                pinkHand = stage.Rules.tutorialHandObject = Hand(stage, maps[0]),
                cover = RoadMap.Cover(stage),
                TazloMouth = driver.Mouth,
                TazloUiMouth = stage.Cast.Host.Mouth,
                incorrectDistanceAreaValue = 0.9f,
                distanceDiffValue = 2,
            }
        );

        // Tazlo stands by his bus before and after, and beside the maps in between.
        stage.Intro.End = game.IntroFinished;
        var host = stage.Cast.Host.Owner.Hidden();
        stage
            .Intro.Before.Signal(game.TazloMouthChange)
            .Gesture(driver, Gestures.Wave)
            .Sound(Sounds.Horn)
            .Signal(game.BusWiggle)
            .Wait(0.7);
        // The puff hides the swap: it bursts at (-2.6, -1.9), just above the kerb where the driver
        // stands, before he is hidden and the host takes over the speaking.
        stage.Intro.After.Signal(game.FadeBus).Wait(0.4).Effect(Fx.Poof, Kerb + Vector2.UnitY * 1.6f, 2);
        stage.Intro.After.Hide(driver.Owner).Show(host).Signal(game.TazloUiMouthChange);
        // He leaps to the kerb as the bus drives up.
        var stop = bigBus.Position;
        // The intro left the bus faded and the driver hidden, so both are reset first. The driver
        // is put where the host is before the two are swapped, and his leap to the kerb starts
        // from there. The bus waits one screen width to the right of its stop and drives back in
        // the same 0.8 seconds.
        stage
            .Ending.Before.Signal(
                () =>
                {
                    driver.Owner.Position = host.Position;
                    (bigBus.Position, bigBus.Picture().Alpha) = (stop + new Vector2(Screen.Bounds.Width, 0), 1);
                },
                "bring the bus back"
            )
            .Hide(host)
            .Show(driver.Owner)
            .Signal(game.TazloMouthChange)
            .Sound(Sounds.Horn)
            .Move(driver.Owner, Kerb, ArrivalTime, hop: 0.8f)
            .Move(bigBus, stop, ArrivalTime)
            .Gesture(driver, Gestures.Cheer);

        // All the ways that he was driven are shown across the road.
        stage.Reunites(
            round => Holders.Sign(220).With(((Route)round.Lesson.Right[0].Value).Picture),
            level: 1.3f,
            step: 1.95f,
            size: 1.95f
        );

        foreach (var (round, map) in stage.Rounds.Zip(maps))
        {
            // The one star is moved to the end of this round's road when the round is prepared.
            round.Prepare(() => star.Position = map.Checkpoint.Position);
            // The marker is faded in again as well as shown, since the end of the round before
            // took its alpha to 0.
            round.Question.Before.Signal(game.ExtraPathFadeIn).Signal(game.FadeInStar).Show(marker).Fade(marker, 1);
            // The bus can be driven as soon as the question is over, and the time for a skip runs
            // from then on.
            round.Question.After.Signal(game.MapsWiggle).Signal(game.AcceptOptionInputNew);
            round.Prompt.After.Say(stage.HowToPlay);
            // The usual failed prompt is cleared, so that the advice about the road comes first
            // and the lesson's reminder after it.
            round
                .FailedPrompt.Speech.Clear()
                .Say(new Line("Stay on the road.", "No te salgas del camino.") + round.Lesson.Reminder);
            round.Correct.Before.Signal(game.PlayNewRandomCelebrations);
            round.Solved.After.Signal(game.FadeStar).Fade(marker, 0);
        }
    }

    /// <summary>A hand that drives along the first road, over and over.</summary>
    private static SceneObject Hand(Stage stage, RoadMap map)
    {
        const float StepTime = 0.18f;
        // The keys are offsets from the start, where the hand is placed, at 0.18 seconds a point.
        // Prepending the start makes the first key (0, 0, 0), and the point two steps on is
        // reached at 0.36 seconds.
        var start = map.Start.Position;
        (float, float, float)[] keys =
        [
            .. map.WayOn(start)
                .Prepend(start)
                .Select((point, step) => (step * StepTime, point.X - start.X, point.Y - start.Y)),
        ];
        // The clip outlasts its last key by 0.18 + 0.6 = 0.78 seconds, so the hand pauses at the
        // end of the road before it loops. With 11 keys the last is at 1.8 and the clip ends at
        // 2.58.
        var drive = new AnimationClip(HandMoves, keys.Length * StepTime + 0.6f, ClipEnd.Loop)
            .Eased(Ease.Linear)
            .Move("", keys);
        var hand = stage.Prop(Controls.PinkHand, start, order: 30).Hidden();
        // The controller stops the drive with the HandRests trigger, which leads to no clip.
        return hand.Add(new Animator { States = new AnimationSet().With(drive).OnTrigger(HandRests, null) }).Owner;
    }
}
