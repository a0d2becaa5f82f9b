/*
 * Builds a campfire game in which one of two logs carries the letter that a word lacks. Build
 * makes the word boxes, the controller and the logs, then ties each round's timeline sections to
 * the controller's methods. The fire and its wood stand at Hearth during the rounds and move up to
 * BehindWords before the ending.
 */
using Tembra.Art.Backdrops.Scenery;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game529;

/// <summary>At the campsite, the log with a word's missing letter goes on the fire, which burns higher.</summary>
public sealed class Game529Scene() : ChallengeScene(529, Setting.Campsite, new MissingLetter(level: 3))
{
    private static readonly Vector2 Hearth = new(0, -3.2f);
    private static readonly Vector2 BehindWords = new(0, -1.4f);
    /// <summary>
    /// Logs and poofs both read these places, so that a poof goes off where its log lies. There
    /// must be as many as the Count of options, which is 2.
    /// </summary>
    private static readonly Vector2[] Places = [new(-3.3f, -2.55f), new(3.3f, -2.55f)];

    private static readonly Holder LogEnd = new(
        "end of a log",
        210,
        210,
        Composed.Around(0, 0, 130, 130),
        s =>
        {
            // The discs are painted from the largest to the smallest: bark of radius 100, sand of
            // 85, then a ring at 72. In the opposite order the bark would cover the rest.
            s.Bold(Disc(0, 0, 100), Paints.Bark, 5);
            s.Flat(Disc(0, 0, 85), Paints.Sand);
            s.Edge(Disc(0, 0, 72), Paints.Timber.Light(0.3f), 3);
        }
    );

    protected override Line Story => new("Let's spell by the campfire!", "¡Vamos a formar palabras junto a la fogata!");

    protected override void Build(Stage stage)
    {
        var boxes = stage.SharedSubjects(new() { OnLine = true, Area = new(new(-3.6f, 1.1f), new(3.6f, 3.5f)) });
        var game = stage.Controller(
            new Game_529_ChallangeController { Poof1 = new(Places[0], size: 1.5f), Poof2 = new(Places[1], size: 1.5f) }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = LogEnd,
                Size = new(2.6f),
                Layout = Layout.At(Places),
            }
        );
        foreach (var round in stage.Rounds)
        {
            // The last of the shared boxes is the one with the gap, and ofRound is indexed by
            // round to find the object that belongs to this word.
            var (gapped, ofRound) = boxes[^1];
            stage.FillsGap(round, gapped, Lettering.Of(round.Lesson.Passage![Language]), ofRound[round.Index]);
            round.Special.Speech.Say(round.Lesson.Hint);
            round.Special.End = game.PromptFinished;
            // Every option adds its own swing and a wait of 0.5 seconds, so that the second log
            // swings half a second after the first and the child can look at them in turn.
            round.Options.ForEach(option =>
                round.Special.After.Signal(() => game.WiggleOption(option.Object), "swing").Wait(0.5)
            );
        }
        stage.Every(round => round.Correct.After).Signal(game.FadeOutAnswerChoices).Sound(Sounds.Poof);

        var words = stage.Each(round => round.Lesson.Passage![Language]);
        stage.Reunites(words.Select(word => LogEnd.With(Lettering.Of(word, among: words))), level: -3.6f, size: 1.7f);
        stage.Exhibits(
            stage.Each(round => Holders.Cloud.With(round.Lesson.Shown[0])),
            new Vector2(0, 2.3f),
            step: 1.9f
        );
        var wood = stage.Prop(OutdoorArt.Firewood(0.9f), Hearth, order: 1);
        // The pivot is near the foot of the flames, so that breathing and growing stretch them up
        // from the hearth and not out from their middle.
        var fire = stage
            .Prop(Pictures.Fire.Sprite.WithPivot(0.5f, 0.05f), Hearth, size: 2.1f)
            .Animated(Motions.Breathe);
        stage.Grows(fire, Sounds.Whoosh, from: 0.5f);
        // It makes room for the words.
        stage.Ending.Before.Move(wood, BehindWords, 0.6).Move(fire, BehindWords, 0.6);
    }
}
