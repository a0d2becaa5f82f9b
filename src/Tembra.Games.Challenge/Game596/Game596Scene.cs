/*
 * Builds a sorting game with two photos and two buckets in each round, a button that hands the
 * pair in, and a playground that changes with each solved round. Build makes the shared objects
 * first, then the controller, which needs the start times of the sections, and then goes through
 * the rounds to add photos, speech and signals. Mend ties one repair to each round. ChooseAPhoto
 * adds a last choice from an album, which leads into the ending whether or not the child taps.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game596;

using Game = Game596_ChallengeControllerOverride;

/// <summary>
/// In the park, the child sorts photos into what helps with a job and what does not, and the playground is mended.
/// </summary>
public sealed class Game596Scene() : ChallengeScene(596, Setting.Park, new PlaygroundJobs(level: 1))
{
    private const float PhotoSize = 2.7f;
    private const double ChoosingTime = 8;

    private static readonly Vector2 Swings = new(0, -1.9f);
    private static readonly Vector2 Path = new(0, -3.4f);

    /// <summary>Behind the green bucket, which gets whatever is laid on the flowers.</summary>
    private static readonly Vector2 Bed = new(-4.75f, -0.7f);

    private static readonly Line OtherPhoto = new(
        "Drag the other photo to the other bucket.",
        "Arrastra la otra foto a la otra cubeta."
    );

    public override Sprite Icon => Pictures.Slide;
    protected override Line Story =>
        new("This playground needs our help!", "¡Este parque de juegos necesita nuestra ayuda!");

    protected override void Build(Stage stage)
    {
        // Green is index 0 and red index 1, and SetOut relies on this order for the right targets
        // and for the scripted moves.
        SceneObject[] buckets = [Bucket(stage, Hue.Green, -3.7f), Bucket(stage, Hue.Red, 3.7f)];
        var button = Button(stage);
        var album = new SceneObject("Album", stage.Play).Animated(Motions.Bob).Hidden();
        // Made before the controller, which takes the start of each section both for introducing
        // the button and for repeating the prompt when both photos are in.
        var handingIn = stage.Each(round => Saying(round, Patter.PressGreen));
        var game = stage.Controller(
            new Game
            {
                greenButtonParent = button,
                GreenBucket = buckets[0],
                endGameOptions = album,
                extraButtons = [.. stage.Each(round => AlbumPhoto(stage, round, album))],
                greenButtonTime = [.. handingIn.Select(section => section.Start)],
                updatePromptTime = [.. handingIn.Select(section => section.Start)],
                MOVESPEED = 3,
                MOVEDISTANCE = 1.6f,
            }
        );
        stage.Keyboard = new Game596_KeybordAccessibilityManagerOverride();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.NeedsOneAnswer();
        stage.NeverFadesOptions();
        stage.Key.RecordsThirdMistake = false;
        stage.HowToPlay = new(
            "Drag that photo to the green bucket. Drag the other one to the red bucket.",
            "Arrastra esa foto a la cubeta verde. Arrastra la otra a la cubeta roja."
        );
        foreach (var round in stage.Rounds)
        {
            SetOut(stage, round, buckets, Move.Tap(button.Button));
            handingIn[round.Index].Before.Signal(game.StartPulse);
            round.Prompt.Speech.Say(stage.HowToPlay);
            // With one photo placed, the general instruction no longer fits. With two, the
            // controller's PromptTime leads to the section in handingIn instead.
            round.PromptsInstead(OtherPhoto, when: () => game.DropZoneGame596s.Count > 0);
            if (round.Number > 1)
                round.Question.Speech.Say(stage.HowToPlay);
            // The controller stops showing or hiding the button once the challenge is completed,
            // so it has to be taken away here.
            round.Solved.Before.Signal(game.StopPulse).Signal(() => button.Show(false), "the button goes");
            // CorrectAnswerCheckOut pauses the timeline until the photos have slid, so the wait
            // need not cover the slide, which takes 1.6 / 3 = 0.53 seconds.
            round.Correct.Before.Signal(game.CorrectAnswerCheckOut).Wait(0.1);
        }
        stage.Prop(Layout.WashingLine().Furniture!(Setting), new Vector2(0, 3.55f), order: -12);
        Mend(stage, game);
        // The album has to go before the photos of all rounds come together in its place.
        stage.Ending.Before.Hide(album);
        var photos = Mounting.All(stage.Each(round => round.Lesson.Right[0].Picture), _ => FrameProps.Photo(Hue.Green));
        stage.Reunites(
            photos.Select(photo => photo.Whole.Resting(Posture.Floats)),
            level: 1.95f,
            step: 2.2f,
            size: 1.7f
        );
        // Fading the parent takes the thumb along with the body of the bucket.
        Array.ForEach(buckets, bucket => stage.Ending.Before.Fade(bucket.Parent!, 0));
        ChooseAPhoto(stage, game);
    }

    private static Section Saying(StagedRound round, Line line)
    {
        // Ends like a prompt, with PromptFinished, after which the controller makes the button
        // pulse if both photos are in.
        var section = round.Section("both photos are in", game => game.PromptFinished);
        section.Speech.Say(line);
        return section;
    }

    private static void SetOut(Stage stage, StagedRound round, SceneObject[] buckets, Move check)
    {
        var wrong = round.Correction(Patter.TryAgain);
        foreach (var (index, choice) in round.Mixed(buckets.Length).Index())
        {
            // The two photos stand at x = -1.6 and 1.6, for index 0 and 1.
            var photo = Photo(
                    stage,
                    choice,
                    Hue.At(round.Number + index),
                    new Vector2(3.2f * index - 1.6f, 2.4f),
                    round.Group
                )
                .Unseen();
            // Both photos are offered as right because each has a bucket where it belongs. Whether
            // the answer is right depends on the placements, which the controller compares as a
            // pair.
            var option = round.Offer(photo, choice, isRight: true);
            // A photo that helps with the job belongs in green, the other one in red.
            option.DropsOn(buckets, buckets[round.Lesson.Right.Contains(choice) ? 0 : 1], placed: null, wrong);
        }
        // The controller jumps to the time of the first option after a right check and to that of
        // the second after a wrong one. This must therefore follow the loop, which makes both
        // options.
        round.Options[1].Data.interactionTimeOnTimeline = wrong.Start;

        // A mistake needs both buckets, so the first photo goes astray and is then either moved or joined.
        var (first, second) = (round.Options[0].Record, round.Options[1].Record);
        // The bucket number is the index in buckets, 0 for green and 1 for red.
        Move Put(OptionDataContainer photo, int bucket) =>
            Move.Drag(photo.interactionObject, photo.targetObjData[bucket].targetObject!);
        round.Turns.AddRange(
            new Turn(Put(first, 1)),
            new Turn(Put(first, 0), Put(second, 1)) { HandIn = check, WrongStartsOver = true },
            new Turn(Put(second, 0)),
            new Turn(check)
        );
    }

    private static SceneObject Photo(Stage stage, Choice choice, Hue hue, Vector2 at, SceneObject parent)
    {
        var look = Mounting.All([choice.Picture], _ => FrameProps.Photo(hue))[0];
        // Scales holder and picture together until the whole photo is 2.7 high, so that the
        // picture still fits its frame.
        look = look.Scaled(PhotoSize / look.Whole.Size.Y);
        // The photo hangs under a home object at its starting place. The controller can then put
        // it back by setting its local position to zero, without knowing where that is.
        var photo = stage.Prop(look.Holder!, at, parent: new SceneObject("Home", parent) { Position = at });
        // The picture is an object of its own, under the name by which the controller looks for it
        // when it fades a photo or needs its renderer.
        stage.Prop(look.Bare, at, parent: photo, order: 1).Name = nameof(OptionPart.Picture);
        return photo.AsOption(new Game596_InteractionManagerOverride());
    }

    private static SceneObject AlbumPhoto(Stage stage, StagedRound round, SceneObject album)
    {
        // The smaller scale goes on the home object rather than the photo, because EndGamePlay
        // enlarges and moves the chosen photo through its parent.
        var photo = Photo(
            stage,
            round.Lesson.Right[0],
            Hue.Green,
            new Vector2(stage.InRow(round, step: 2.3f), 2.3f),
            album
        );
        (photo.Tag, photo.Parent!.Scale) = (FocusTags.ExtraOptions, new Vector2(0.8f));
        return photo;
    }

    /// <summary>A thumb tells what goes in, up or down. A tick would look like the green button.</summary>
    private static SceneObject Bucket(Stage stage, Hue hue, float x)
    {
        // The stand holds body, thumb and photo place together. The method returns the body, which
        // carries the collider, and the stand is reached as its parent.
        var stand = new SceneObject("Bucket", stage.Play) { Position = new(x, -2.6f) };
        var body = Drawn.Sprite(
            $"{hue} photo bucket",
            s =>
            {
                s.Shadow(0, 88, 96);
                s.Bold(Tube("M-92-74Q0-196 92-74", 10), Paints.Steel, 3);
                s.Bold(Polygon(-100, -70, 100, -70, 80, 88, -80, 88).Rounded(3), new Ink(hue.Color), 8);
                s.Bold(Box(-110, -84, 220, 24, 10), new Ink(hue.Color).Light(0.2f), 3);
                s.Flat(Disc(0, 12, 50), Ink.White);
            }
        );
        var bucket = stage.Prop(body, stand.Position, parent: stand, order: 20);
        // Reaches from 1.1 below the body's position to 2.1 above it, so a photo held over the rim
        // counts as well. The bucket itself takes no presses.
        bucket.Add(
            new BoxCollider
            {
                Size = new(2.6f, 3.2f),
                Offset = new(0, 0.5f),
                TakesPointer = false,
            }
        );
        var thumb = stage.Prop(Pictures.Thumb, stand.Position - new Vector2(0, 0.15f), size: 0.95f, stand, order: 21);
        thumb.Rotation = hue == Hue.Green ? 0 : 180;
        // As far above the stand as MOVEDISTANCE is long, so a photo that lies here, at height -1,
        // slides down to the middle of the stand at -2.6.
        _ = new SceneObject(Game596_InteractionManagerOverride.PhotoPlace, stand) { LocalPosition = new(0, 1.6f) };
        return bucket;
    }

    private static BucketButton Button(Stage stage)
    {
        const float Size = 1.8f;
        var parent = new SceneObject("Green button", stage.Play) { Position = new(6.6f, 0.8f) };
        var button = stage.GreenPicture(parent.Position, Size, parent, order: 1).OnPlate().Unseen().Touchable();
        (button.Tag, button.Require<Collider>().Enabled) = (FocusTags.ExtraOptionsOS, false);
        button.Add(new Game596_InteractionManagerOverride());
        // Same place and size as the green face but one layer below, so it comes into view when
        // BucketButton turns off the green renderer.
        stage.Prop(Controls.GreenButtonPressed, parent.Position, Size, parent).Unseen();
        // Sits on the parent, so that pulse and press scale both faces alike.
        return parent.Add(new BucketButton { Button = button, greenButtonSound = Sounds.Poof });
    }

    /// <summary>
    /// Each round's job gets done, whoever found the answer. What only one round is about goes wrong with that round.
    /// </summary>
    private static void Mend(Stage stage, Game game)
    {
        SceneObject Drawing(Sprite picture, Vector2 at) => stage.Prop(picture, at, order: -3);
        var mended = Drawing(PlaygroundArt.MendedSwings, Swings);
        var (loose, leaves) = (
            Drawing(PlaygroundArt.OldSwings, Swings).Hidden(),
            stage.Prop(Pictures.FallLeaves, Path, size: 1.5f).Hidden()
        );
        var bed = Drawing(PlaygroundArt.Bed, Bed).Hidden();
        var wilted = stage.Prop(PlaygroundArt.WiltedFlowers, Bed, parent: bed, order: -2);
        var blooms = stage.Prop(PlaygroundArt.Blooms, Bed, parent: bed, order: -2).Hidden();
        // Set after the flowers have been placed under the bed, so that they shrink together with
        // it.
        bed.Scale = new Vector2(0.65f);
        stage.Rounds[1].Prepare(() => bed.Active = true);
        stage.Rounds[2].Prepare(() => leaves.Active = true);
        // The mended swings stand there from the start. The fourth round swaps them for the loose
        // ones, its job brings them back, and the fifth job replaces them with new swings.
        stage.Rounds[3].Prepare(() => (mended.Active, loose.Active) = (false, true));
        (SceneObject Gone, SceneObject? New)[] jobs =
        [
            (Drawing(PlaygroundArt.Litter, Path), null),
            (wilted, blooms),
            (leaves, null),
            (loose, mended),
            (mended, Drawing(PlaygroundArt.NewSwings, Swings).Hidden()),
        ];
        // In the order of the rounds, because the controller finds the current trouble by its
        // challenge number.
        game.Troubles.AddRange(jobs.Select(job => job.Gone));
        foreach (var (round, (gone, added)) in stage.Rounds.Zip(jobs))
        {
            // The sparkle goes where the new thing appears, or where the old one was if nothing
            // replaces it, as with the litter.
            var (spot, helper) = ((added ?? gone).Position, Helper(stage, round));
            round
                .Solved.Before.Sound(Sounds.Magic)
                .Effect(Fx.Sparkle, spot)
                .Signal(() => gone.Active = false, "the trouble goes")
                .Signal(() => added?.Active = true, "the job is done")
                .Show(helper);
        }
    }

    /// <summary>The photo of what has helped, pegged to the line while the job is explained.</summary>
    private static SceneObject Helper(Stage stage, StagedRound round)
    {
        var photo = Mounting.All([round.Lesson.Right[0].Picture], _ => FrameProps.Photo(Hue.Green))[0].Whole;
        return stage.Prop(photo, new Vector2(0, 2.4f), PhotoSize, round.Group).Hidden();
    }

    private static void ChooseAPhoto(Stage stage, Game game)
    {
        var encore = stage.InvitesAfterwards(
            new("Which job did you like best? Tap its photo.", "¿Qué trabajo te gustó más? Toca su foto.")
        );
        // The photos can be tapped as soon as the album is shown, while the question is still
        // being asked.
        encore.Before.Show(game.endGameOptions).Signal(game.AcceptOptionInput);
        encore.After.Wait(ChoosingTime);
        // Runs out after the eight seconds and picks a photo at random, unless the child has
        // already chosen one.
        encore.End = game.EndGamePlyViaTimeLine;
        // Pinned to the time that EndGamePlay jumps to, so a tap and a random pick both arrive
        // here.
        var chosen = stage.Script.Pinned("a photo is chosen", game.endGameJumpTime);
        chosen.Speech.Sound(Sounds.Shutter).Wait(0.5).Say(new Line("What a good helper you are!", "¡Qué bien ayudas!"));
        chosen.Then(stage.Ending);
        var favourite = game.extraButtons[0];
        // EndGamePlay turns off the colliders of all the photos, so this turn applies only while
        // the choice is still open.
        stage.Key.Ending.Add(new Turn(Move.Tap(favourite)) { When = () => IterationScript.HasLiveCollider(favourite) });
    }
}
