/*
 * Builds a level-3 missing-letter game with lettered stones around a fire. The shared subjects are
 * made first, because the loop over the rounds takes the word from them and fills its gap with the
 * completed lettering. The controller must also exist before the options and the hint signals that
 * refer to it. At the end the full words return on stones, below their pictures on clouds.
 */
using static Tembra.Art.Props.OutdoorArt;

namespace Tembra.Games.Guided.Game529;

/// <summary>
/// At the campsite, the child finds the stone with a word's missing letter, and the campfire burns higher.
/// </summary>
public sealed class Game529Scene() : GuidedScene(529, Setting.Campsite, new MissingLetter(level: 3))
{
    private static readonly Vector2 Hearth = new(0, -1.2f);

    protected override Line Story => new("Let's spell by the campfire!", "¡Vamos a formar palabras junto a la fogata!");

    protected override void Build(Stage stage)
    {
        var top = stage.SharedSubjects(new() { OnLine = true, Area = new(new(-3.6f, 1.1f), new(3.6f, 3.5f)) });
        var game = stage.Controller(new GP_Game_529_Challenge_Controller());
        Fixtures.SharedRewards();
        stage.HintedOptions(
            game,
            new()
            {
                On = Holders.Stone,
                Size = new(2.4f),
                Layout = Layout.Ground(-3.85f),
            }
        );
        stage.Hinted().Question.After.Signal(game.RotateOptionContinuously);
        // The second subject is the word; ofRound holds what belongs to each round and is read by
        // round.Index.
        var (word, ofRound) = top[1];
        foreach (var round in stage.Rounds)
        {
            stage.FillsGap(round, word, Lettering.Of(round.Lesson.Passage![Language]), ofRound[round.Index]);
            // The right option is looked up inside the callback, when the signal arrives, and not
            // while the stage is built.
            round.Prompt.After.Signal(() => game.WiggleOptionInfinite(round.Right.Object), "hint");
        }
        var words = stage.Each(round => round.Lesson.Passage![Language]);
        stage.Reunites(
            words.Select(text => Holders.Stone.With(Lettering.Of(text, among: words))),
            level: -3.7f,
            size: 1.8f
        );
        stage.Exhibits(
            stage.Each(round => Holders.Cloud.With(round.Lesson.Shown[0])),
            new Vector2(0, 2.3f),
            step: 1.9f
        );
        stage.Prop(Firewood(0.7f), Hearth, order: 1);
        // The pivot lies at 0.05 of the height, close to the foot of the flames, so they grow
        // upwards from the hearth rather than around their middle.
        stage.Grows(
            stage.Prop(Pictures.Fire.Sprite.WithPivot(0.5f, 0.05f), Hearth, size: 2.2f).Animated(Motions.Breathe),
            Sounds.Whoosh
        );
    }
}
