/*
 * Stages a counting game: each round sets out a group of things, and the child writes their number
 * in an oval of sand, with a light bulb as the hint button. Build first makes the objects, then
 * the controller that holds them, and last hangs the controller's methods on the timeline as
 * signals. The timeline therefore drives each round: clear and open the canvas before the
 * question, play hints on request, tidy up after the right answer. The rim's pulse is a toggle, so
 * its two signals in a round must stay paired.
 */
namespace Tembra.Games.Drawing.Game641;

/// <summary>
/// At the lagoon the child counts what the sea has brought, and writes the number in an oval of sand.
/// </summary>
public sealed class Game641Scene()
    : DrawingScene(
        641,
        Setting.Lagoon,
        new CountAndWrite(
            level: 2,
            Pictures.Starfish,
            Pictures.Crab,
            Pictures.SpiralShell,
            Pictures.Fish,
            Pictures.Coconut
        )
    )
{
    /// <summary>
    /// Kept below the 1.2 seconds of waiting that follow each right answer.
    /// </summary>
    private const double TideTime = 0.9;

    protected override Line Story => new("Look what the waves have brought!", "¡Mira lo que trajeron las olas!");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (
            new Easel(stage, Surfaces.BareDune, Easel.Wide with { Min = new(-4.5f, -1.9f) }),
            new Reminders(stage)
        );
        easel.Add(new Game_641_Override_PaintManger());
        var bulb = stage
            .Prop(Cards.Picture(Pictures.LightBulb, Hue.Blue), StudioProps.HelperPlace, size: 1.5f, order: 10)
            .Touchable();
        // Held in a variable because the timeline later signals this manager directly.
        var manager = new Game_641_Override_DrawingGameManager { gameData = stage.Rules };
        var game = stage.Opportunities(
            easel,
            reminders,
            new Game_641_Override_ChallengeController
            {
                GameOpportunityTimestamps = new(stage.Each(round => TimesOf(round, reminders))),
                opportunitySprites = easel.Guides(alpha: 0),
                hintGameObject = bulb,
                hintGameObjectHighlight = stage.Glow(bulb),
                ovalDrawingCanvs = easel.Rim(),
                drawingFaderGo = easel.Cover(),
                seaShells = stage.SeaShells(),
            },
            manager,
            new Game_641_Override_ScreenshotHandler(),
            showsTask: false
        );
        foreach (var round in stage.Rounds)
        {
            var (thing, count) = round.Lesson.Quantities[0];
            // Centres the row on x = 0 with 1.25 units between neighbours. Three things stand at
            // -1.25, 0 and 1.25, and two at -0.625 and 0.625. A count of zero places nothing.
            for (var place = 0; place < count; place++)
                stage.Standing(
                    // No fish lies on dry sand.
                    thing == Pictures.Fish
                        ? Reunion.AtHome(thing)
                        : thing,
                    new Vector2(1.25f * (place - (count - 1) / 2f), -3.8f),
                    size: 1.1f,
                    round.Group,
                    5
                );
        }
        // Added only now because both handlers are methods of the game, which itself needed the
        // bulb to be made.
        bulb.Add(
            new Game_641_HintButtonTrigger
            {
                onPressDown = game.OnClickOnHintSprite,
                onPressUp = game.OnReleaseHintSprite,
            }
        );

        stage.Intro.After.Signal(() => game.ChangeMouthSprite(1), "keep the hands still");
        // The order matters: clearing also blocks input, so the brush is enabled after it. The
        // last signal starts the rim's pulse, which the signal before the right answer ends; one
        // call more or less would swap pulse and rest from then on.
        stage
            .Every(round => round.Question.Before)
            .Signal(manager.ClearCanvasAndBlockInput)
            .Signal(game.EnableBrushInputOnCanvas)
            .Signal(game.ResetHintPromptSpriteAndItsFunctionality)
            .Signal(game.FadeInGreenButtonAtOpportunityStart)
            .Signal(game.OvalCanvasPulse);
        // Until this signal the controller ignores presses on the bulb, so the first question is
        // heard without interruption.
        stage.Rounds[0].Question.After.Signal(game.SetIsPromptFinished);
        stage.Introduce(bulb, Pictures.LightBulb);
        stage.Every(round => reminders.Hints[round.Index].Before).Sound(Sounds.Ding);
        // A press switches the bulb's collider off, and the end of the hint section makes it
        // pressable again.
        stage.Every(round => reminders.Hints[round.Index].After).Signal(game.EnableTheHintPromptSpriteButton);
        stage.Every(round => round.Correct.Before).Signal(game.OvalCanvasPulse);
        stage.Every(round => round.Correct.After).Signal(game.CleanUpPostSegmentEnd).Sound(Sounds.Wave);
        // The sea takes the last ones back before it brings shells.
        stage.Rounds[^1].Correct.After.Fade(stage.Rounds[^1].Group, 0, TideTime);
        stage.Every(round => round.Correct.After).Wait(1.2);
        stage.Ending.Before.Signal(game.ShowSeaShells).Signal(() => game.ChangeMouthSprite(0), "gesture again");
    }

    /// <summary>
    /// The record takes four numbers of the same type, so swapped arguments would compile and play
    /// the wrong section. The reminders are looked up by the round's index and must keep the order
    /// of the rounds.
    /// </summary>
    private static Game_641_Opportunity TimesOf(StagedRound round, Reminders reminders) =>
        new(
            reminders.ToDraw[round.Index].Start,
            round.Prompt.Start,
            reminders.ToPress[round.Index].Start,
            reminders.Hints[round.Index].Start
        );
}
