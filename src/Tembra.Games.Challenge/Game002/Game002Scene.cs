/*
 * Stages a photo hunt whose solved rounds each earn a photo on a washing line, followed by a
 * gallery before the ending. In the gallery, a tapped photo plays its own opening section, which
 * enlarges it on an overlay shared by all photos. The close section glides the overlay back, and
 * the closing section clears up and leads to the ending. The flow manager gets the start times of
 * these sections, so they are created before it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game002;

/// <summary>
/// In the city, the child finds places in town and photographs them, and at the end looks through the photos.
/// </summary>
public sealed class Game002Scene() : ChallengeScene(2, Setting.City, new TownPlaces(level: 1))
{
    private const float LineLevel = 3.85f;
    private const float Small = 0.8f;

    /// <summary>How large the open photo is while it still looks like the one that hangs there.</summary>
    private const float OnTheLine = 0.25f;
    private const double GlideTime = 0.3;

    private static readonly Line PutItBack = new("Tap it again to put it back.", "Tócala otra vez para guardarla.");
    private static readonly Vector2 Middle = new(0, 1.1f);
    private static readonly Sprite TripodCamera = Composed.Painted(
        "camera on a tripod",
        130,
        170,
        canvas =>
        {
            // The legs come first, so that the camera body covers their upper ends.
            new Sketch(canvas).Bold(Tube("M12 0L46 80", 9).Paired + Tube("M0 0V82", 9), Paints.Bark, 3);
            // Its lens looks away, at the signs.
            var s = new Sketch(canvas);
            s.Bold(Box(-24, -74, 48, 24, 7), Paints.Steel, 3);
            s.Bold(Box(-52, -62, 104, 66, 12), Paints.Steel, 4);
            var view = Box(-42, -52, 64, 46, 5);
            s.Bold(view, Paints.Water.Light(0.5f), 3);
            // The grass has the view's full width and ends on its lower edge, at -6. Clipping
            // keeps it inside the view's corners.
            using (s.Within(view))
                s.Flat(Box(-42, -20, 64, 14), Paints.Grass);
            s.Bold(Disc(36, -42, 6), Paints.Cherry, 2);
            s.Bold(Disc(36, -20, 9), Paints.Stone, 2);
        }
    );

    protected override Line Story =>
        new("Let's take photos all around town!", "¡Vamos a tomar fotos por todo el pueblo!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeController());
        stage.Options(new() { Size = new(2.9f), Layout = Layout.Row(y: 0.5f) });
        foreach (var sign in stage.OptionObjects())
            sign.HeldUp(stage);
        stage.KeepsWhatFollows();
        var camera = stage.Standing(TripodCamera, new Vector2(0, -3.7f), size: 1.9f);
        // Brings back the camera, which the gallery fades out.
        stage.Ending.Before.Fade(camera, 1);

        // The line is put up with the first photo.
        var line = stage
            .Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, LineLevel), order: -8)
            .Hidden();
        stage.Rounds[0].Solved.After.Show(line);
        var photos = stage.Earns(round => Photo(stage, round, line), Sounds.Shutter);
        var overlay = stage.Prop(stage.Furniture.Board(520, 560), Middle, order: 30).Touchable().Hidden();
        // One large picture serves all photos. The first photo's sprite is only its starting
        // content, and each photo brings its own image in WriteOpening.
        var large = stage.Prop(photos[0].Picture().Sprite!, Middle, parent: overlay, order: 31);
        overlay.Add(new Game02EndgameInteraction());
        overlay.Require<Collider>().Enabled = false;

        var (close, closing) = (stage.Script.Section("close the photo"), stage.Script.Section("put the photos away"));
        // The manager is looked up at the press, because it is added only below and itself needs
        // this button.
        var done = stage.DoneButton(() => stage.Rig.Root.Require<Game02EndGameFlowManager>().GoToEndGame());
        var flow = stage.Rig.Root.Add(
            new Game02EndGameFlowManager
            {
                overlayObj = overlay,
                pulsatingButton = done,
                interactableObject = photos,
                maxDurationTime = 45,
                maxTouchedObj = photos.Length,
                endGameTime = closing.Start,
                imageCloseTime = close.Start,
                closeReminder = stage.Clip(PutItBack),
            }
        );
        var encore = stage.InvitesAfterwards(
            new Line("Tap a photo to look at it.", "Toca una foto para verla.") + Patter.PressGreen
        );
        // Line and photos are shown here once more, so the gallery does not rely on what the
        // rounds have revealed.
        encore.Before.Fade(camera, 0).Show(line);
        encore.After.Show(done.Owner);
        encore.End = flow.QueAsked;
        // Shared by the lift and close steps: lifting a photo stores its place here, and closing
        // glides the overlay back to it.
        var home = Middle;
        // The wait equals the glide, so the overlay is hidden only on reaching the line. Earlier,
        // it would vanish in mid-flight.
        close
            .Speech.Sound(Sounds.PageTurn)
            .Signal(() => Glide(overlay, home, OnTheLine), "back onto the line")
            .Wait(GlideTime)
            .Hide(overlay)
            .Signal(flow.ColliderOn);
        close.End = () => flow.SetOverlay(false);
        // The gallery may end while a photo is open, so the overlay is hidden here too.
        closing.Before.Signal(flow.ColliderOff).Hide(overlay).Hide(done.Owner);
        closing.Then(stage.Ending);
        foreach (var (round, photo) in stage.Rounds.Zip(photos))
        {
            encore.Before.Show(photo).Scale(photo, 0.9f, 0.6);
            WriteOpening(
                stage,
                flow,
                round,
                photo,
                large,
                lift: () =>
                {
                    // Measured when the photo is tapped, not in advance: the gallery scales photos
                    // from 0.8 to 0.9 about their upper edge, which shifts their centre.
                    home = photo.Picture().Bounds.Center;
                    (overlay.Position, overlay.Scale) = (home, new Vector2(OnTheLine));
                    Glide(overlay, Middle, size: 1);
                }
            );
        }
    }

    private static SceneObject Photo(Stage stage, StagedRound round, SceneObject line)
    {
        // The pivot at the top edge lets the photo hang from the line and keep its upper edge
        // there when scaled. Its collider stays off, so it cannot be tapped during the rounds.
        var photo = stage
            .Prop(
                round.Answer.WithPivot(0.5f, 1),
                new Vector2(round.FromMiddle(step: 2.05f), LineLevel - 0.1f),
                size: 1.8f,
                line
            )
            .Pegged()
            .Touchable();
        (photo.Scale, photo.Require<Collider>().Enabled) = (new Vector2(Small), false);
        return photo;
    }

    private static void Glide(SceneObject photo, Vector2 place, float size)
    {
        photo.MoveTo(place, GlideTime);
        photo.ScaleTo(size, GlideTime);
    }

    private static void WriteOpening(
        Stage stage,
        Game02EndGameFlowManager flow,
        StagedRound round,
        SceneObject photo,
        SceneObject large,
        Action lift
    )
    {
        var opening = round.Section("open the photo");
        // The overlay must be shown and moved onto the photo before it grows, so that the photo
        // itself seems to come off the line.
        opening.Before.Signal(flow.ColliderOff).Show(flow.overlayObj).Signal(lift, "take the photo off the line");
        opening.Speech.Say(round.Lesson.Explanation);
        // The overlay is reported open only after the explanation. The reminder belongs to the
        // first round's photo, whichever is tapped first.
        opening
            .After.Signal(() => flow.SetOverlay(true), nameof(flow.SetOverlay))
            .Say(round.Number == 1 ? PutItBack : Line.Empty);
        // Holds the timeline here, so that the photo stays open instead of running on into the
        // next section.
        opening.End = stage.Game.PauseTimeline;
        var input = photo.Add(
            new Game02EndgameInteraction
            {
                isImageType = true,
                interactionTime = opening.Start,
                EndGameReferenceObject = large,
                gameEndReferenceImage = round.Answer.Fitted(5.6f, 5.6f),
            }
        );
        // Both turns wait for their moment: the photo until its input is open, the overlay until
        // it is active and the game has not ended.
        stage.Key.Ending.Add(new Turn(Move.Tap(photo)) { When = () => input.IsOpen });
        stage.Key.Ending.Add(
            new Turn(Move.Tap(flow.overlayObj)) { When = () => flow is { isOverlayActive: true, isGameEnd: false } }
        );
    }
}
