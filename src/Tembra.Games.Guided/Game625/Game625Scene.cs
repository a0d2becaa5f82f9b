/*
 * Lays an open book above a row of framed presents and gives the controller two pages for it, one
 * unseen picture on top of the other. Rounds 1 and 2 ask about the first page, and the rounds from
 * SecondPageChallenge on about the second. The page turns on the timeline, by a signal to
 * ChangeTopSprite just before that round's question, so the scene decides when and the controller
 * does the fading.
 */
using Tembra.Games.Guided.Sets.PressedPictures;
using static Tembra.Games.Guided.Game625.Override_GP_Game_625_ChallengeController;

namespace Tembra.Games.Guided.Game625;

/// <summary>In the park, the child looks at two pages about a party, and tells who has brought what.</summary>
public sealed class Game625Scene() : GuidedScene(625, Setting.Park, new WhoHasWhat(level: 1))
{
    public override Sprite Icon => Pictures.OpenBook;

    private static readonly Vector2 Book = new(0, 2.1f);

    protected override Line Story =>
        new("This book is about a party in the park!", "¡Este libro trata de una fiesta en el parque!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Shelf(720, Book - new Vector2(0, 1.94f), order: -9);
        stage.Prop(ReadingArt.EmptyBook(Hue.Green), Book, order: -8);
        // Rounds count from 1 and places from 0: round 1 has its answer at place 0, round 2 at
        // place 1, and round Friends + 1 is back at 0.
        var frames = new Frames(
            stage,
            FrameProps.Present,
            new()
            {
                Size = new(2.8f, 3.1f),
                Layout = Layout.Ground(-3.7f),
                RightAt = round => (round - 1) % WhoHasWhat.Friends,
            },
            OptionPart.Picture
        );
        StagedRound[] pages = [stage.Rounds[0], stage.Rounds[SecondPageChallenge - 1]];
        // topImages has to keep the order of pages, since the controller fades entry 0 out and
        // entry 1 in.
        var game = stage.Controller(
            new Override_GP_Game_625_ChallengeController
            {
                topImages =
                [
                    .. pages.Select(round =>
                        stage
                            .Prop(
                                Mounting.Compose(
                                    Fairground.PartySheet,
                                    round.Lesson.Shown[0],
                                    0.86f,
                                    new Vector2(0, -0.25f)
                                ),
                                Book
                            )
                            .Unseen()
                            .Picture()
                    ),
                ],
                frameSprites = frames.ByRound,
                greenFrame = frames.Green,
            }
        );
        stage.RunsOnAfterQuestions(game);
        // The wait of 0.6 seconds outlasts the controller's fade of 0.5, so the new page is fully
        // there before the question goes on.
        pages[1].Question.Before.Sound(Sounds.PageTurn).Signal(game.ChangeTopSprite).Wait(0.6);
        foreach (var round in stage.Rounds)
            round.Correct.Before.Effect(Fx.Balloons, round.Right.Home).Sound(Sounds.Horn);
        stage.Reunites(
            round => FrameProps.Present(Hue.Green).With(WhoHasWhat.Owner(round.Lesson)),
            level: -3.6f,
            step: 2.4f,
            size: 2.3f
        );
    }
}
