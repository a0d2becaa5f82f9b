/*
 * Stages a story told in a cloud, followed by a question about what was in it. Build makes the
 * cloud, the arrow and the controller, then has Tell write each round's speech and return the
 * times and pictures that the controller steps through. While playing, the end of a page pauses
 * the timeline, and a tap on the arrow, or a long enough wait, jumps to the next start time. After
 * the last page that jump leads to the question, and the cloud then shows the hero beside a gap.
 */
namespace Tembra.Games.Challenge.Game1180;

/// <summary>
/// At the campfire, stories rise in a cloud page by page, and the fire grows with each one that is remembered.
/// </summary>
public sealed class Game1180Scene() : ChallengeScene(1180, Setting.Campsite, new TwoPageStories(level: 1))
{
    private const float CloudSize = 6;
    private const float PageSize = 1.58f;
    private static readonly Vector2 CloudPlace = new(0, 2.65f);

    /// <summary>Behind the answers.</summary>
    private static readonly Vector2 Fireplace = new(0, -0.95f);
    private static readonly Line TurnThePage = new("Tap the arrow to go on.", "Toca la flecha para seguir.");

    protected override Line Story =>
        new("Every story makes the campfire brighter!", "¡Cada cuento hace brillar más la fogata!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The controller grows a mark to MarkScale, so the star is drawn larger by the inverse: 1
        // / 0.5 = 2, and 2 * 0.5 brings it back to the size asked for.
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Signpost,
                Size = new(2.3f, 2.6f),
                Layout = Layout.Ground(y: -3.9f),
                Mark = size => Mounting.Resized(Marks.Star(size), 1 / Game_180_ChallengeController.MarkScale),
            }
        );
        var cloud = stage.Prop(Holders.Cloud, CloudPlace, CloudSize).Touchable().Animated(Motions.Bob);
        var arrow = stage.Prop(Controls.Next, new Vector2(4.6f, 1.6f), size: 1.6f).Touchable().Hidden();
        // The controller requires this component on the arrow, and starts the pulse only when a
        // page has ended and a tap is awaited.
        arrow.Add(
            new ObjPulse
            {
                invOmega = 0.9f,
                amplitude = 0.08f,
                shouldPulseOnAwake = false,
            }
        );
        // The controller gets this array while it is still empty, because Tell needs the
        // controller for its signals. The loop over the rounds fills it, and every entry must be
        // there before its challenge starts.
        var tales = new Game_180_IntroData[RoundCount];
        var game = stage.Controller(
            new Game_180_ChallengeController
            {
                nextButton = arrow.Add(new SwitchedButton()),
                storyButton = cloud.Add(new SwitchedButton()),
                storySprite = cloud.Picture(),
                introOpportunityData = tales,
                glowEffect = Fx.Sparkle.Create(),
            }
        );
        (game.nextButton.Tapped, game.storyButton.Tapped) = (game.OnNextButtonClick, game.OnStoryImageClick);
        var hearth = new SceneObject("Hearth", stage.Play) { Position = Fireplace };
        stage.Prop(OutdoorArt.Firewood(0.9f), Fireplace, parent: hearth, order: -1);
        stage.Grows(
            stage.Standing(Pictures.Fire, Fireplace, size: 1.7f, hearth, order: -2).Animated(Motions.Breathe),
            Sounds.Whoosh,
            from: 0.7f
        );
        foreach (var round in stage.Rounds)
        {
            tales[round.Index] = Tell(stage, round, game);
            round.StillToDo = _ => Patter.MoreToFind + round.Lesson.Hint;
            var answers = round.Options.Where(option => option.IsRight).Select(option => option.Choice.Picture);
            // The same line as the question's cloud, with the right answers where the gap was.
            var whole = Holders.Cloud.With(Groups.Line([round.Lesson.Shown[0], .. answers]));
            round.FillsGap(() => cloud.Picture().Sprite = whole.Fitted(CloudSize, CloudSize));
        }
        stage.Ending.Before.Fade(cloud, 0);
        // Both rows use the step 2.1, which keeps a hero in line with the things from its own
        // story.
        stage.Reunites(round => round.Lesson.Shown[0], level: -3.25f, step: 2.1f, size: 1.8f);
        // What was in each story lies before its hero.
        stage.Reunites(
            round =>
                Groups.Line([.. round.Options.Where(option => option.IsRight).Select(option => option.Choice.Picture)]),
            level: -4.25f,
            step: 2.1f,
            size: 1.7f
        );
    }

    private static Game_180_IntroData Tell(Stage stage, StagedRound round, Game_180_ChallengeController game)
    {
        var asking = stage.AskAfterActivity(round);
        TwoPageStories.Page[] pages = [.. round.Lesson.Right.Select(choice => (TwoPageStories.Page)choice.Value)];
        // Zip stops at the shorter list, while the controller counts pages.Length, so a lesson
        // must have exactly as many pages as there are sections here.
        Section[] sections = [round.Question, round.Section("second page")];
        foreach (var (page, section) in pages.Zip(sections))
        {
            // These steps fill the first ReplayOffset seconds of a page. Hearing it again jumps
            // past them, straight to the words, and the picture is still the right one because the
            // page number has not changed.
            section
                .Before.Signal(game.ChangeStorySprite)
                .Sound(Sounds.PageTurn)
                .Wait(Game_180_ChallengeController.ReplayOffset);
            section.Speech.Say(page.Words);
            section.End = game.IntroQuestionAsked;
        }
        if (round.Number == 1)
            round.Question.After.Say(TurnThePage);
        asking.Before.Signal(game.ChangeStorySprite);
        // One tap for each page, made only while the button is interactable, which is from the end
        // of a page until the story moves on.
        stage.ComesFirst(round, pages.Select(_ => Move.Tap(game.nextButton.Owner)), () => game.nextButton.interactable);

        var hero = round.Lesson.Shown[0];
        // There is one more time and one more picture than there are pages. With two pages, the
        // first tap raises the index to 1 and jumps to the second page; the next raises it to 2,
        // jumps to the question, shows the cloud with the gap and hides the arrow, since 2 < 2 is
        // false.
        return new(
            pages.Length,
            [.. sections.Select(section => section.Start), asking.Start],
            [
                .. pages
                    .Select(page => page.Picture.Picture)
                    .Select(page => Mounting.Compose(Holders.Cloud, page, PageSize / page.Size.Y, Vector2.Zero))
                    .Append(Holders.Cloud.With(Groups.Line(hero, Choices.Gap)))
                    .Select(picture => picture.Fitted(CloudSize, CloudSize)),
            ]
        );
    }
}
