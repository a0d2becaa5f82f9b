/*
 * Builds the stage for turning and sizing: the rack, the beam, the size slider, the intro, the
 * ending and one thing to fit for each round. Build makes the slider first, because Float needs it
 * to plan the slider moves, and then the controller with the data that Float returns. Float nests
 * a picture and a handle in each thing, so that both turn with it while the picture is scaled on
 * its own. Offer hangs the round's shadows and ties the thing to them. Slider, things and shadows
 * share Sizes, so a step means the same size on all three.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using Game = Tembra.Games.Challenge.Game431.Game_431ChallengeController;

namespace Tembra.Games.Challenge.Game431;

/// <summary>
/// Things float about the space station. The child turns and sizes each until it fits its shadow on the rack.
/// </summary>
public sealed class Game431Scene()
    : ChallengeScene(431, Setting.SpaceStation.Without("planet", "samples"), new TurningAndSizing())
{
    private const float ThingSize = 2.1f;

    /// <summary>From a thing of size 1 to its handle.</summary>
    private const float Reach = 1.85f;
    private const double ShowTime = 0.8;

    /// <summary>The round whose thing is so long that it shifts away from its handle as it turns.</summary>
    private const int LongThing = 4;

    private static readonly Vector2 Home = new(-3.6f, 0.9f);

    /// <summary>On the pad below the beam.</summary>
    private static readonly Vector2 Landed = Home - Vector2.UnitY * 2.7f;

    private static readonly Vector2 Rack = new(3.3f, 2.25f);
    private static readonly Vector2 Slider = new(2.6f, -2.7f);
    private static readonly Color Shade = Color.Hex("#5D6B9E");
    /// <summary>
    /// Indexed by the step of the slider. The discs on the track and the handle sizes in Float are
    /// written out for three steps, so they must change along with this.
    /// </summary>
    private static readonly Vector2[] Sizes = [new(0.72f), new(0.97f), new(1.22f)];
    /// <summary>
    /// By round index, the column of the right shadow, from 0 at the left to 2. The wrong shadows
    /// take the columns after it and wrap round.
    /// </summary>
    private static readonly int[] RightPlaces = [1, 2, 0, 2, 1];

    /// <summary>Where the things drift as the story begins.</summary>
    private static readonly Vector2[] Adrift =
    [
        new(-0.9f, -0.4f),
        new(0.6f, -2.4f),
        new(2.1f, -0.5f),
        new(-1.7f, -2.9f),
        new(3.6f, -2),
    ];

    private static readonly Sprite Board = Drawn.Sprite(
        "rack for floating things",
        s =>
        {
            s.Bold(Box(-334, -116, 668, 232, 22), Paints.Steel, 6);
            s.Flat(Box(-321, -103, 642, 206, 12), Paints.Linen);
        }
    );

    private static readonly Sprite Beam = Drawn.Sprite(
        "pad with a floating beam",
        s =>
        {
            s.Shadow(0, 316, 84);
            s.Bold(Oval(0, 306, 78, 20), Paints.Steel, 5);
            s.Flat(Oval(0, 301, 56, 11), Paints.Lemon);
            s.Fade(
                Polygon(-165, -200, 165, -200, 54, 301, -54, 301),
                Ink.White.Alpha(0),
                Ink.White.Alpha(0.6f),
                Ink.White.Alpha(0.75f)
            );
        }
    );

    private static readonly Sprite Track = Drawn.Sprite(
        "track of the size slider",
        s =>
        {
            s.Shadow(0, 66, 210);
            s.Bold(Box(-200, -62, 400, 124, 30), Ink.White, 5);
            // The wedge widens to the right, as the discs on it grow from radius 10 to 18 and 26,
            // because a higher step of the slider is a larger size.
            s.Flat(Polygon(-150, -4, 150, -34, 150, 34, -150, 4).Rounded(5), Paints.Cobalt.Light(0.65f));
            for (var step = 0; step < 3; step++)
                s.Flat(Disc(128 * (step - 1), 0, 10 + 8 * step), Paints.Steel);
        }
    );

    private static readonly Sprite Knob = Controls.Button(
        "slide to and fro",
        Palette.Blue,
        s => s.Line("M-24 0H24M-13-12L-25 0L-13 12M13-12L25 0L13 12", Ink.White, 7)
    );

    private static readonly Sprite Handle = Controls.Button(
        "turn round",
        Palette.Orange,
        s => s.Line("M19-10A21 21 0 1 0 19 11M21-25L20-9L5-11", Ink.White, 7)
    );

    protected override Line Story =>
        new(
            "Oh no! Things are floating around the space station.",
            "¡Ay, no! Hay cosas flotando por la estación espacial."
        );

    protected override void Build(Stage stage)
    {
        (stage.Rules.gameType, stage.Rules.firstPromptDuration) = (GameCategory.DragDrop, 10);
        // The pictures start unseen, and FadeInAllOption of the controller brings them up instead.
        stage.NeverFadesOptions();
        stage.Effects.isMouseOverEffect = false;
        stage.Prop(Beam, Home, order: -14);
        stage.Prop(Board, Rack, order: -12);

        // Stays hidden through the intro. IntroFinished turns on the group of the slider.
        var track = stage.Prop(Track, Slider, order: -6).Hidden();
        // One Spacing to the left of the middle, so the three stops lie at x = 1.0, 2.6 and 4.2.
        // This 1.6 and the one in Spacing must stay equal.
        var start = Slider - Vector2.UnitX * 1.6f;
        var slider = stage
            .Prop(Knob, start, Scenery.SmallestTarget, track)
            .Touchable()
            .Add(
                new StepSlider
                {
                    Start = start,
                    Spacing = 1.6f,
                    StepCount = Sizes.Length,
                }
            );
        // The pivot is put in the middle so that the rocket turns on the spot. It serves the intro
        // and the ending only, and the controller turns it off between them.
        var rocket = stage.Prop(Spacecraft.SmallRocket.WithPivot(0.5f, 0.5f), Home, ThingSize);
        rocket.Rotation = -45;
        var game = stage.Controller(
            new Game
            {
                scaleObjToDisable = rocket,
                scaleAndRotationAudio = Sounds.Click,
                scaleSlider = slider,
                objDatas = stage.Each(round => Float(stage, round, slider)),
                rotationDuration = 0.25f,
                scaleDuration = 0.35f,
            }
        );
        stage.Intro.End = game.IntroFinished;
        // Parent of all that only the intro shows, so that one Hide clears the drifting things and
        // their outlines on the rack. Zip pairs each thing with a place in Adrift and stops at the
        // shorter list, so a further round would need a further place.
        var adrift = new SceneObject("Adrift", stage.Play);
        foreach (var (data, place) in game.objDatas.Zip(Adrift))
            stage
                .Prop(data.objToScale.Picture().Sprite!.Resting(Posture.Floats), place, size: 1.5f, adrift)
                .Animated(Motions.Bob);
        // Before the first round the rack shows what is missing from it, and at last it is full.
        var full = new SceneObject("Full rack", stage.Play).Hidden();
        foreach (var (round, data) in stage.Rounds.Zip(game.objDatas))
        {
            // The test runs when the prompt is due, not now. It holds as soon as the handle has
            // left its first state, by a turn or by a size step. It does not compare the state
            // with the wanted one.
            round.PromptsInstead(
                TurningAndSizing.OnceItFits,
                when: () => data.Handle is not { rotDirection: RotDirection.Up, currentScaleId: 0 }
            );
            var (thing, place) = (
                data.objToScale.Picture().Sprite!,
                Rack + Vector2.UnitX * stage.InRow(round, step: 1.27f)
            );
            // The silhouette and the coloured picture share place and size but not parent: the
            // first goes with the intro, and the second comes with the ending.
            stage.Prop(thing.Silhouette(Shade), place, size: 1.25f, adrift, order: -5);
            stage.Prop(thing, place, size: 1.25f, full, order: -5);
        }
        // Turning to -360 leaves the rocket upright, and takes two ShowTimes, 1.6 in all.
        stage
            .Intro.After.Signal(() => rocket.RotateTo(-360, 2 * ShowTime), "turn the rocket")
            .Say(new Line("We can turn them.", "Podemos girarlas."))
            .Scale(rocket, 1.8f, ShowTime)
            .Say(new Line("And we can change their size!", "¡Y podemos cambiar su tamaño!"))
            .Hide(adrift);
        // Undoes the size of 1.8 and the turn from the intro. The rocket is then put 9 above its
        // landing place, at y = 7.2, before it is shown, so that it is not seen at its old place
        // first. From there it moves down to y = -1.8.
        stage
            .Ending.Before.Signal(() => (rocket.Scale, rocket.Rotation) = (Vector2.One, 0), "turn the rocket")
            .Show(full)
            .Signal(() => rocket.Position = Landed + 9 * Vector2.UnitY, "the rocket comes back")
            .Show(rocket)
            .Sound(Sounds.Rocket)
            .Move(rocket, Landed, ShowTime)
            .Wait(ShowTime);
        // The controller's own RevealOptions makes the pictures unseen and sets up the handle, and
        // this fades them in.
        stage.RevealOptions = game.FadeInAllOption;
        // Opens the slider together with the options once the question has been put.
        stage.Every(round => round.Question.After).Signal(game.AcceptAllInputs);

        // The first two rounds each show their one new control.
        foreach (var round in stage.Rounds.Take(2))
            round.Question.Speech.Demonstrate(round.Turns[0].Right);
    }

    private static ObjDataContainer Float(Stage stage, StagedRound round, StepSlider slider)
    {
        // The lesson must hold an Outline as its value, or the cast throws. It gives the thing,
        // the size step and the direction that are wanted.
        var wanted = (TurningAndSizing.Outline)round.Lesson.Right[0].Value;

        // The own pictures of the thing and of its handle only give the focus frames their size.
        var thing = stage.Prop(wanted.Thing, Home, ThingSize, round.Group).Unseen();
        // The picture is a child so that it can be scaled without scaling the handle or the
        // collider. The collider is therefore resized separately, in ChangeScale.
        var picture = stage.Prop(wanted.Thing, Home, ThingSize, thing).Unseen();
        picture.Scale = Sizes[0];
        picture.Add(new SortingGroup { Order = 10 });
        // Half the side of the thing at its first size: 2.1 * 0.72 / 2 = 0.756. CalculateStart
        // takes this square as the base for the later sizes.
        var half = ThingSize * Sizes[0].X / 2;
        thing.Add(
            new PolygonCollider { Points = [new(-half, -half), new(half, -half), new(half, half), new(-half, half)] }
        );
        thing.Add(new TransformAnimation { shouldResetAngleToZero = false });
        thing.Add(new Game_431InteractionManager());

        // The handle starts 1.85 * 0.72 = 1.332 above the thing. As its child it goes round when
        // the thing turns.
        var handle = stage
            .Prop(Handle, Home + Vector2.UnitY * Reach * Sizes[0].X, Scenery.SmallestTarget, thing)
            .Unseen()
            .Touchable();
        var handlePicture = stage.Prop(Handle, handle.Position, size: 1.05f, handle).Unseen();
        handlePicture.Add(new SortingGroup { Order = 11 });
        handle.Add(new Game_431InteractionManager { optionType = Game_431InteractionManager.OptionType.Rotator });

        var (right, wrong) = Offer(stage, round, thing);
        // Turns are added in the order size, direction, drop, and a step that the thing does not
        // need is left out. Build demonstrates Turns[0] of the first two rounds, so this order
        // decides what they show.
        if (wanted.Size > 0)
            round.Turns.Add(new Turn(Move.Drag(slider.Owner, slider.PlaceOf(wanted.Size))));
        // The path is worked out when the move is made, so it starts from the handle's distance at
        // that time, which a size step may have changed.
        if (wanted.Direction != RotDirection.Up)
            round.Turns.Add(new Turn(new Move(handle, () => Arc(thing, handle, wanted.Direction.Turn))));
        round.Turns.Add(new Turn(Move.Drag(thing, right), Move.Drag(thing, wrong)));
        // The lists objScales and rotButtonScales are read with the same step, and objPoses with
        // the number of a direction, so its entries must keep the order of the enum. Each pose
        // lies 0.2 from Home, against the direction's turn, to make up for the shift of the long
        // thing.
        return new()
        {
            objToRotate = thing,
            objToScale = picture,
            rotationButton = handle,
            HandlePicture = handlePicture,
            objScales = Sizes,
            rotButtonScales = [Vector2.One, new(1.05f), new(1.1f)],
            shouldChangePivot = round.Number == LongThing,
            objPoses =
            [
                .. Enum.GetValues<RotDirection>()
                    .Select(direction => Home - 0.2f * Vector2.UnitY.Turned(direction.Turn)),
            ],
            correctRotDir = wanted.Direction,
            correctScaleId = wanted.Size,
            sparkle = Fx.Sparkle.At(right.Position),
        };
    }

    /// <summary>The way of the handle, from above the thing round to a turn.</summary>
    private static Vector2[] Arc(SceneObject thing, SceneObject handle, float turn) =>
        [.. Enumerable.Range(1, 4).Select(quarter => thing.Position + handle.LocalPosition.Turned(turn * quarter / 4))];

    /// <summary>Hangs the round's shadows on the rack, and returns the right one and a wrong one.</summary>
    private static (SceneObject Right, SceneObject Wrong) Offer(Stage stage, StagedRound round, SceneObject thing)
    {
        // The right outline comes first, so index 0 means the right one below.
        var outlines = round
            .Lesson.Right.Concat(round.Lesson.Wrong)
            .Select(choice => (TurningAndSizing.Outline)choice.Value)
            .ToList();
        SceneObject Hang(Sprite picture, int index, int order)
        {
            // In round index 0, with three outlines, the right shadow gets (1 + 0) % 3 = 1, the
            // middle at x = 3.3. The next gets 2, at 5.95, and the last wraps to 0, at 0.65.
            var place = Rack + Vector2.UnitX * 2.65f * ((RightPlaces[round.Index] + index) % outlines.Count - 1);
            var hung = stage.Prop(picture, place, ThingSize * Sizes[outlines[index].Size].X, round.Group, order);
            hung.Rotation = outlines[index].Direction.Turn;
            return hung;
        }
        var shadows = outlines
            .Select((outline, index) => Hang(outline.Thing.Sprite.Silhouette(Shade), index, order: -5).Touchable())
            .ToList();
        // The shadows keep their colliders as places to drop on, but leave the pointer to the
        // thing and its handle.
        shadows.ForEach(shadow => shadow.Require<Collider>().TakesPointer = false);

        // Two corrections for two mistakes: the right shadow with a wrong size or direction, and a
        // shadow of another shape. Their start times go into the option's data, where
        // WrongDropTime chooses between them.
        var misfit = round.Correction(
            new(
                "That is the right shadow. Check the size, and which way it points.",
                "Esa es su sombra. Mira de qué tamaño es y hacia dónde apunta."
            )
        );
        var elsewhere = round.Correction(new("That shadow has a different shape.", "Esa sombra tiene otra forma."));
        var option = round.Offer(thing, round.Lesson.Right[0], isRight: true);
        // The hidden coloured picture hangs at index 0 too, with the place, size and turn of the
        // right shadow, and one order in front of it.
        option.DropsOn(shadows, shadows[0], Hang(outlines[0].Thing, 0, order: -4).Hidden(), elsewhere);
        (option.Data.overrideQuestionTimeOnTimeline, option.Data.overridePromptTimeOnTimeline) = (
            misfit.Start,
            elsewhere.Start
        );
        return (shadows[0], shadows[1]);
    }
}
