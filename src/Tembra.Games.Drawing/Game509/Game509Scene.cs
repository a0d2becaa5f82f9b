/*
 * Sets up a game of two canvases, day on the left and night on the right, that end as one
 * postcard. Build works in order of need: easels and paint, then the game manager with its veils
 * and screenshot handlers, then the audio manager with its clips, hands and buttons. From there
 * the audio manager runs the two drawings, and the code here only hooks the start and the end of
 * the game to the stage's intro and ending. The helpers below make the parts that each side needs.
 */
namespace Tembra.Games.Drawing.Game509;

/// <summary>
/// At the harbour the child paints the day on one sheet and the night on another, and the two become a postcard.
/// </summary>
public sealed class Game509Scene() : DrawingScene(509, Setting.Harbour, new DrawDayAndNight(level: 2))
{
    /// <summary>The paper for the night, on which every paint can be seen.</summary>
    private static readonly Color Dusk = Color.Hex("#A3A9DC");

    private static readonly Line TwoSides = new(
        "We will draw the day on one side and the night on the other.",
        "Vamos a dibujar el día de un lado y la noche del otro."
    );
    private static readonly Line OtherSide = new("Now for the other side!", "¡Ahora, el otro lado!");
    private static readonly Line HereItIs = new(
        "Here is your postcard! My grandma will love it.",
        "¡Aquí está tu postal! A mi abuela le va a encantar."
    );

    protected override Line Story =>
        new("I want to send a postcard to my grandma.", "Quiero mandarle una postal a mi abuela.");

    /// <summary>
    /// Build reads Rounds[0] as the day and Rounds[1] as the night, so it depends on there being
    /// two.
    /// </summary>
    protected override int RoundCount => 2;

    protected override void Build(Stage stage)
    {
        var (day, night) = (stage.Rounds[0], stage.Rounds[1]);
        var paint = new Game_509_Override_PaintManger();
        var (left, right) = stage.DoubleEasel(paint);
        // Matches the veil over this canvas, which is also Dusk, so the paper keeps its colour
        // when the veil goes.
        right.Canvas.DefaultBGColor = Dusk;
        var quay = new SceneObject("Quay", stage.Play);
        // The sides start out differently: the left veil has alpha 0 and leaves the canvas open,
        // while the right one is opaque and carries the moon and stars. The same paint object
        // serves both sides.
        var manager = new Game_509_Override_DrawingGameManager
        {
            gameData = stage.Rules,
            isDrawingGameWithNewUI = true,
            introAnimObject = quay,
            leftScreenCameraController = left.Input,
            rightScreenCameraController = right.Input,
            leftScreenShotHandler = Capture(left),
            rightScreenShotHandler = Capture(right),
            paintManagerInstance = paint,
            blockingUIPanelLeft = Veil(left, Palette.Sky, alpha: 0),
            blockingUIPanelRight = Night(stage, right),
            targetImage = Postcard.PinUp(stage, quay),
            TransitionBack = stage.PaintSplash(Whoosh()).Add(new Game_509_TransitionBackManager()).Owner,
        };
        Postcard.AddResultsBoard(stage, manager, left.Area.Size);

        var boat = stage.Prop(Pictures.Ship, new(-3.9f, 0.55f), size: 1.9f, quay).Touchable();
        // Parented to the boat, so that the foam goes wherever the boat goes; 0.87 below its
        // centre puts it at the waterline.
        stage.Prop(Ships.Foam(1.74f), boat.Position - 0.87f * Vector2.UnitY, parent: boat, order: 1);
        boat.Add(new Game_509_InteractionHandler { Opportunity = 0 });
        // The single inner list is opportunity 0, the index the boat's handler was given above.
        stage.Controller(
            new Game_509_Override_ChallengeController
            {
                OpportunityCountableObjects =
                [
                    [boat.Picture()],
                ],
            }
        );

        // The paint manager's field is null until this assignment, and its PlayIntroAudio uses it
        // without a check, so it must be set before the intro is played. The first closing clip
        // ends with the call to the other side, the second with the praise.
        var audio = paint.newDrawingAudioManager = new()
        {
            setupClip = stage.Clip(TwoSides + DrawingPatter.PickColors),
            buttonPrompt = stage.Clip(Patter.PressGreen),
            oppr1AudioClip = stage.Clip(day.Lesson.Question),
            oppr2AudioClip = stage.Clip(night.Lesson.Question),
            oppr1EndClip = stage.Clip(day.Lesson.Explanation + OtherSide),
            oppr2EndClip = stage.Clip(night.Lesson.Explanation + DrawingPatter.Praise(Number)),
            soviLeftHandParent = Hand(stage, left, day, "LeftFadeIn"),
            soviRightHandParent = Hand(stage, right, night, "RightFadeIn"),
            leftGreenButtonPoof = new Poof(StudioProps.GreenPlace),
            leftPulsatingButton = GreenButton(left, new() { sparkleAudioClip = Sounds.Sparkle }),
            rightPulsatingButton = GreenButton(right, new() { waitTime = 0.6f }),
        };
        stage.Narration(left, paint, audio);
        // Each round gets its own easel and button but the shared paint, and starts from a
        // different entry of the colour toggles: index 3 for the day and 5 for the night. The
        // buttons come from the audio manager, so this has to follow its creation.
        day.Paint(left, paint, paint.colorToggleGroup[3], audio.leftPulsatingButton.Button);
        night.Paint(right, paint, paint.colorToggleGroup[5], audio.rightPulsatingButton.Button);

        // Starts the drawing segment once the intro is over. The signals on Intro.After are added
        // in the order in which they should happen.
        stage.Intro.After.Signal(manager.StartDrawingSegment);
        stage.ChangeToCanvas(left, manager, Whoosh());
        stage.Intro.After.Signal(() => HostedPaintManager.ChangeMouthSprite(1), "keep the hands still");
        // Puts the night's objects under the left easel's root, where the holders of both green
        // buttons are too.
        night.Group.Reparent(left.Root);
        // The mouth sprite is updated before the last line is spoken, and the game ends through
        // the manager after the speech and its pause of 1.5 seconds.
        stage.Ending.Before.Signal(Game_509_Override_DrawingGameManager.UpdateHostMouthSprite);
        stage.Ending.Speech.Say(HereItIs).Wait(1.5);
        stage.Ending.End = manager.DrawingGameEnd;

        // Both handlers sit on the rig's root, and each is tied to one canvas, so the day and the
        // night can be captured separately.
        Game_509_Override_ScreenshotHandler Capture(Easel easel) =>
            stage.Rig.Root.Add(new Game_509_Override_ScreenshotHandler { canvasControllerIntstance = easel.Canvas });

        Game_509_PulsatingBtn GreenButton(Easel easel, Game_509_FadeInManager fade)
        {
            // Both buttons are placed at GreenPlace under the left root, whichever easel they
            // serve, so the child finds them in the same spot. The holder starts hidden and
            // carries the fade that the button is given.
            var holder = new SceneObject("Green Button Holder", left.Root)
            {
                Position = StudioProps.GreenPlace,
            }.Hidden();
            return stage.DoneButton(
                holder,
                manager,
                new Game_509_PulsatingBtn { canvas = easel.Input, fade = holder.Add(fade) }
            );
        }
    }

    private static Game_509_GamePlaySFX Whoosh() => new() { sfxClip = Sounds.Whoosh };

    /// <summary>
    /// Covers the whole easel with one colour; the alpha decides whether the side starts open (0)
    /// or closed (1).
    /// </summary>
    private static SpriteRenderer Veil(Easel easel, Color color, float alpha)
    {
        var veil = easel.Cover();
        veil.Color = color.WithAlpha(alpha);
        return veil;
    }

    /// <summary>On the side that waits, a moon tells what for.</summary>
    private static SpriteRenderer Night(Stage stage, Easel easel)
    {
        var veil = Veil(easel, Dusk, alpha: 1);
        // The pictures are drawn one step above the veil and follow it through FadesWith, so that
        // they vanish together with it when the side is opened.
        foreach (
            var (thing, place, size) in ((Thing, Vector2, float)[])
                [
                    (Pictures.Moon, new(0, 0.6f), 1.7f),
                    (Pictures.Star, new(-1, -0.8f), 0.7f),
                    (Pictures.Star, new(1, -1.3f), 0.5f),
                ]
        )
            stage
                .Prop(thing, easel.Area.Center + place, size, veil.Owner, order: veil.Order + 1)
                .Add(new FadesWith { Leader = veil });
        return veil;
    }

    /// <summary>It follows the first line of the round's figure.</summary>
    private static DemonstrationHand Hand(Stage stage, Easel easel, StagedRound round, string trigger)
    {
        // Takes the points of the figure's first stroke. The figure must have a stroke with a way,
        // or First or the indexing below fails.
        var way = easel.Strokes(Easel.FigureOf(round)).First().Way!();
        // Spreads the points evenly over the 3 seconds, as offsets from the first point because
        // the hand is already placed there. With 4 points they fall at 0, 0.75, 1.5 and 2.25
        // seconds; the clip then holds the last one until the hand leaves.
        var guide = new AnimationClip(trigger, DemonstrationHand.GuideTime, ClipEnd.Hold)
            .Eased(Ease.Linear)
            .Move(
                "",
                [
                    .. way.Select(
                        (point, step) =>
                            (DemonstrationHand.GuideTime * step / way.Count, point.X - way[0].X, point.Y - way[0].Y)
                    ),
                ]
            );
        var parent = new SceneObject("Demonstration", easel.Root);
        // Hidden until DemonstrationHand shows it. The trigger must be the name given to the clip
        // above, which is why both come from the same parameter.
        var hand = stage.Prop(Controls.PointingHand, way[0], parent: parent, order: 25).Animated(null, guide).Hidden();
        return parent.Add(new DemonstrationHand { animator = hand.Require<Animator>(), trigger = trigger });
    }
}
