/*
 * Builds a picture book whose stories are read by tapping and then followed by questions with four
 * choices. Build writes the whole course into timeline sections. In three places the timeline asks
 * for a tap and pauses; the controller then needs the start time of the section to play next.
 * Index 0 stands for the plain text of the first page, 1 for the bold text and 2 for the starred
 * lines, in the prompts and both time arrays alike. Steps run in the order in which they are
 * added, so the order of statements in Build matters.
 */
using Game = Tembra.Games.Challenge.Game616.Game_616_ChallengeController;
using Role = Tembra.Games.Challenge.Game616.Game_616_InteractionManager.Object;

namespace Tembra.Games.Challenge.Game616;

/// <summary>
/// At the campsite, the child opens a book of little stories, taps its words to hear them, and answers questions.
/// </summary>
public sealed class Game616Scene() : ChallengeScene(616, Setting.Campsite, new StoryQuestions(level: 4))
{
    private const float LineStep = 1.26f;
    private const float Faint = 0.7f;
    private const float TableTop = -0.05f;

    private static readonly Vector2 Middle = new(0, 1.85f);
    private static readonly Vector2 Hearth = new(0, -3.2f);
    private static readonly Vector2 RightPage = new(2.02f, 1.85f);
    private static readonly Line TapWords = new("Tap the words to hear them.", "Toca las palabras para oírlas.");
    private static readonly Line TapLine = new(
        "Tap a part that has an empty star.",
        "Toca una parte que tenga la estrella vacía."
    );

    public override Sprite Icon => Pictures.Fox;
    protected override int RoundCount => Game.StarChallenge;

    protected override Line Story =>
        new("Here is our book of campfire stories!", "¡Aquí está nuestro libro de cuentos para la fogata!");

    /// <summary>
    /// Two challenges get the camping stories in place of their given rounds; the others keep
    /// theirs.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge switch
        {
            Game.PairChallenge => CampingTales.WhatShePacked,
            Game.StarChallenge => CampingTales.WhatSheSaw,
            _ => round,
        };

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Signpost,
                Size = new(2.3f, 3.1f),
                Layout = Layout.Ground(-3.8f),
                Input = () => new Game_616_InteractionManager(),
                FreshEachRound = true,
                Mark = Marks.Tick,
            }
        );

        // Challenges count from 1 and rounds from 0. The starred round is the last one because
        // RoundCount equals StarChallenge.
        var (bolded, starred) = (stage.Rounds[Game.BoldTextChallenge - 1], stage.Rounds[^1]);
        var book = new PictureBook(stage, Middle, Pictures.Fire, Hue.Green).OnShelf();
        foreach (var round in stage.Rounds)
        {
            // Each round has its own spread. The bold round's page stays empty, since its passage
            // is laid over it as a separate text that can be tapped.
            book.AddSpread(
                round.Lesson.Told ?? round.Lesson.Shown[0],
                round == bolded ? Line.Empty : round.Lesson.Passage ?? Line.Empty
            );
            round.FillsGap(() => book.Shows(round.Number, round.Lesson.Answered!), at: book.PictureOf(round.Number));
        }
        // Both texts start hidden and closed to taps; the steps below show and open them when
        // their turn comes.
        var (plain, bold) = (
            Text(stage, CampingTales.Packing, Role.Text, Palette.Text),
            Text(stage, bolded.Lesson.Passage!, Role.boldText, Palette.Blue.Darker(0.7f))
        );
        bold.Picture().Alpha = Faint;

        var (readOn, askBold, askStars) = (
            stage.Script.Section("the first page"),
            stage.AskAfterActivity(bolded),
            stage.AskAfterActivity(starred)
        );
        stage.HowToPlay = Patter.TapIt;
        // The controller needs the start times of these sections, and their ends call the
        // controller. So the sections come first, then the controller, and the ends are set last.
        Section[] prompts = [Asking(TapWords), Asking(TapWords), Asking(TapLine)];
        var game = stage.Controller(
            new Game
            {
                jumpTextTime = Array.ConvertAll(prompts, prompt => prompt.Start),
                jumpToTextAfterClickTime = [readOn.Start, askBold.Start, askStars.Start],
                collider2Ds = [plain.Require<Collider>(), bold.Require<Collider>()],
                collider2DsForOp5 = [.. starred.Options.Select(option => option.Object.Require<Collider>())],
            }
        );
        stage.Keyboard = new Game_616_KeyBoardAccessibility(game);
        (prompts[0].End, prompts[1].End, prompts[2].End) = (
            () => game.PauseTimelineToClick(0),
            () => game.PauseTimelineToClick(1),
            game.PuaseTimeLineToTouchThe3Phases
        );

        WriteOpening(stage, game, book);
        // Follows the steps of WriteOpening in the same section, so the page turns only after the
        // cover has had its turn.
        stage.Intro.After.TurnsTo(book, 1).Show(plain).OpensToTaps(plain).GoTo(prompts[0]);
        stage.Key.Intro.Add(TapWhenAwaited(stage, plain));
        readOn.Speech.Say(CampingTales.Packing);
        readOn.End = game.IntroFinished;

        // The first round is left out, as the introduction has already turned to its page and
        // shown the plain text, which stays in view.
        foreach (var round in stage.Rounds.Skip(1))
            round.Question.Before.Hide(plain).Hide(bold).TurnsTo(book, round.Number);
        // It burns while the child reads, and makes room for the answers.
        var fire = Campfire(stage);
        foreach (var round in stage.Rounds.Except([bolded, starred]))
            round.Question.Before.Hide(fire);
        // In these two rounds the fire is lit for the reading and hidden before the question is
        // asked.
        Steps.Together([bolded.Question.Before, starred.Question.Before]).Show(fire);
        Steps.Together([askBold.Before, askStars.Before]).Hide(fire);
        stage.Ending.Before.TurnsTo(book, 0).Show(fire);
        stage.Reunites([Actor.Fox.Portrait, Actor.Frog.Portrait], level: -3.6f, step: 4.7f, size: 2, middle: -0.25f);
        LayOutAnswers(stage);
        // Has to be added after the loop that hides both texts at the start of each later round,
        // or the bold text would be hidden again at once.
        bolded.Question.Before.Show(bold).OpensToTaps(bold);
        bolded.Question.Then(prompts[1]);
        // Put in front of the round's other turns, because the text must be tapped before the
        // question can be answered.
        bolded.Turns.Insert(0, TapWhenAwaited(stage, bold));
        askBold.After.Signal(game.EnableRealPrompty);
        WriteStarredLines(stage, game, askStars);
        starred.Question.Then(prompts[2]);

        Section Asking(Line line)
        {
            var section = stage.Script.Section("asking for a tap");
            section.Speech.Say(line);
            return section;
        }
    }

    /// <summary>What the stories were about lies beside the book, and whoever was met comes to the fire.</summary>
    private static void LayOutAnswers(Stage stage)
    {
        // The right pictures of all rounds but the last, in round order. The last one's frog is
        // left out, as Build brings it in by its portrait.
        Sprite[] found =
        [
            .. stage
                .Rounds.SkipLast(1)
                .SelectMany(round => round.Options.Where(option => option.IsRight))
                .Select(option => option.Choice.Picture),
        ];
        stage.Reunites(found[..2], TableTop, step: 1.15f, size: 1.05f, middle: -3.3f);
        // With six pictures, 0 and 1 lie to the left of the book, 2 to 4 to the right, and 5 goes
        // down to the fire. The ranges need at least three pictures.
        stage.Reunites(found[2..^1], TableTop, step: 0.85f, size: 1.05f, middle: 3.55f);
        stage.Reunites(found[^1..], level: -3.6f, size: 1.2f, middle: 5.05f);
    }

    /// <summary>
    /// Wood and flame share a parent, so one step shows or hides both. The flame's pivot is at its
    /// foot, which therefore rests at -3.2 + 0.25 = -2.95, behind the wood.
    /// </summary>
    private static SceneObject Campfire(Stage stage)
    {
        var fire = new SceneObject("Campfire");
        stage.Prop(OutdoorArt.Firewood(), Hearth, parent: fire, order: -5);
        stage
            .Prop(Pictures.Fire.Sprite.WithPivot(0.5f, 0), Hearth + Vector2.UnitY * 0.25f, size: 1.8f, fire, order: -6)
            .Animated(Motions.Breathe);
        return fire;
    }

    /// <summary>
    /// The tap is due only while the thing accepts taps and the timeline is paused. Either
    /// condition alone would also hold at moments when nothing is being awaited.
    /// </summary>
    private static Turn TapWhenAwaited(Stage stage, SceneObject thing) =>
        new(Move.Tap(thing))
        {
            When = () =>
                IterationScript.HasLiveCollider(thing) && stage.Game.timeLineControllerInstance.isTimelinePaused,
        };

    private static void WriteOpening(Stage stage, Game game, PictureBook book)
    {
        var cover = book.Cover;
        cover.Add(new Game_616_InteractionManager { obj = Role.book });
        // Closed until the spoken request is over, when OpensToTaps opens it.
        cover.Require<Collider>().Enabled = false;
        // The signals to beckon and to open the book in the end are given before the timeline is
        // stopped, as steps after the stop have to wait. Once it runs on, the cover is closed to
        // taps again.
        stage
            .Intro.After.Say(BookStaging.OpenIt)
            .OpensToTaps(cover)
            .Signal(() => game.StopWiggleAfter5Seconds(cover), "open it in the end")
            .Signal(() => game.WiggleObject(cover), "beckon")
            .Wait(0.1)
            .Signal(game.StopTimelineifnotclicked)
            .OpensToTaps(cover, isOpen: false)
            .Wait(0.3);
        stage.Key.Intro.Add(TapWhenAwaited(stage, cover));
    }

    private static SceneObject Text(Stage stage, Line words, Role role, Color ink)
    {
        var text = stage
            .Prop(Printing.Paragraph(words.Shown(stage.Language), 270, 28, ink), RightPage, order: 8)
            .Hidden();
        text.Add(new BoxCollider { Size = new(3.6f, 3.4f), Enabled = false });
        text.Add(new Game_616_InteractionManager { obj = role });
        return text;
    }

    private static void WriteStarredLines(Stage stage, Game game, Section asking)
    {
        var round = stage.Rounds[^1];
        // Belongs to the round's group and stays hidden until the question begins.
        var page = new SceneObject("Starred lines", round.Group).Hidden();
        var clips = Array.ConvertAll(CampingTales.Walk, stage.Clip);
        round.Question.Before.Show(page);

        foreach (var (index, words) in CampingTales.Walk.Index())
        {
            // With a step of 1.26 the lines stand at heights 3.11, 1.85 and 0.59. Each reading
            // ends by pausing the timeline again, ready for the next tap.
            var (reading, at) = (
                round.Section($"line {index + 1}"),
                RightPage + Vector2.UnitY * LineStep * (1 - index)
            );
            reading.Speech.Sound(Sounds.Star).Say(words);
            reading.End = game.PuaseTimeLineToTouchThe3Phases;

            var line = new SceneObject($"Line {index + 1}", page) { Position = at, Tag = FocusTags.ExtraOptionsDD };
            var inward = Vector2.UnitY * 0.1f * (index - 1);
            stage.Prop(
                Printing.Paragraph(words.Shown(stage.Language), 210, 26),
                at + inward + Vector2.UnitX * 0.35f,
                parent: line,
                order: 8
            );
            var star = stage.Prop(Controls.EmptyStar, at + inward - Vector2.UnitX * 1.4f, size: 0.65f, line, order: 8);
            // As tall as the step between lines, so the areas for tapping meet without a gap or an
            // overlap.
            line.Add(new BoxCollider { Size = new(3.7f, LineStep) });
            // The gold star waits unseen over the empty one. It is slightly larger and one order
            // higher, so it covers the empty star when shown.
            line.Add(
                new Game_616_InteractionManager
                {
                    obj = Role.StarText,
                    jumpTime = reading.Start,
                    connectedstar = stage.Prop(Controls.GoldStar, star.Position, size: 0.7f, line, order: 9).Unseen(),
                    audioClip = clips[index],
                }
            );
            // Inserting at the index keeps the taps in story order and before the turns that
            // answer the question.
            round.Turns.Insert(index, TapWhenAwaited(stage, line));
            // Lets the lines be heard again once the question has been asked, as the round's hint
            // promises.
            asking.After.OpensToTaps(line);
        }
        asking.After.Signal(game.EnableRealPrompty);
        // Given after the question, after each prompt and after the feedback to each wrong choice,
        // the points at which the child is to choose again.
        Steps
            .Together([
                asking.After,
                round.Prompt.After,
                .. round.Options.Where(option => !option.IsRight).Select(option => option.Feedback.After),
            ])
            .Signal(game.MakeObjIterableOP5);
        round.Skip.Before.Signal(game.MakeOptionclickedtrue);
    }
}
