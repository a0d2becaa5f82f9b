/*
 * Sets up a rhyming game in which a bear shows a word in a thought cloud and the child picks the
 * picture that rhymes. Build makes the clouds, the word object and the bear first, because the
 * controller needs them as required fields; from then on the controller fades bear and word in and
 * out by challenge. The rest of Build lays out the options, adds a log to the pile per round, lets
 * the fire grow, and pairs words with answers in two closing rows.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game172;

/// <summary>
/// At the campsite, the child finds a rhyme for each of the bear's words. He fetches wood, and the fire grows.
/// </summary>
public sealed class Game172Scene()
    : ChallengeScene(172, Setting.Campsite.WithoutLookalikes([Pictures.Cloud]), new Rhymes(level: 3))
{
    private static readonly Vector2 Hearth = new(1.8f, -1.15f);

    /// <summary>What the bear has brought lies beside the fire, three logs and two on top.</summary>
    private static readonly Vector2[] LogPile =
    [
        new(1.55f, 0.2f),
        new(2.35f, 0.2f),
        new(3.15f, 0.2f),
        new(1.95f, 0.65f),
        new(2.75f, 0.65f),
    ];

    /// <summary>The puffs between the bear's head and what he thinks of.</summary>
    private static readonly Sprite Thinking = Drawn.Sprite(
        "puffs of a thought",
        s => s.Bold(Disc(-160, 74, 13) + Disc(-186, 100, 8), 0xFAFDFF, 3),
        Posture.Floats
    );

    public override Sprite Icon => Pictures.TeddyBear;
    protected override Line Story =>
        new(
            "For every rhyme, the bear goes to get wood for our fire!",
            "¡Por cada rima, el oso va a buscar leña para la fogata!"
        );

    /// <summary>He cannot be one of the answers, since he stands beside them.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Bear);

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Rules.optionHasMultipleSprites = false;
        // One cloud per round, in round order, since the controller picks the sprite by challenge
        // number.
        var words = stage.Each(round => Holders.Cloud.With(round.Lesson.Shown[0]).Fitted(4.5f, 3.2f));
        // A single object serves all rounds and has its sprite swapped. It starts unseen because
        // StartChallenge fades it in.
        var word = stage.Prop(words[0], new Vector2(-0.6f, 2.5f)).Touchable().Unseen().Animated(Motions.Bob);
        word.Add(new Game172_InteractionManager());
        // The controller fades only the word, so the puffs take the word's picture as their
        // leader.
        stage.Prop(Thinking, word.Position, parent: word).Add(new FadesWith { Leader = word.Picture() });
        var bear = stage.Standing(Pictures.TeddyBear, new Vector2(-3.2f, -1.25f), size: 2.4f).Animated(Motions.Sway);
        stage.Controller(
            new Game172_ChallengeConOverrideScript
            {
                RhymeOptionSprite = words,
                bearGameObject = bear,
                RhymeOption = word,
            }
        );
        // Each challenge ends with the bear faded out, so he has to be brought back before the
        // ending.
        stage.Ending.Before.Signal(() => bear.Picture().FadeTo(1, 0.4), "the bear is back from the wood");
        stage.Options(
            new()
            {
                Count = 4,
                Size = new(2.1f),
                Layout = Layout.Ground(y: -3.7f),
                Children = [],
                Input = () => new Game172_InteractionManager(),
                FreshEachRound = true,
            }
        );
        // Gives the options' pictures full alpha again as their round is prepared, whatever an
        // earlier fade has left.
        foreach (var round in stage.Rounds)
            round.Prepare(() => round.Options.ForEach(option => option.Object.Picture().Alpha = 1));
        stage.Prop(OutdoorArt.Firewood(0.7f), Hearth, order: 1);
        // The pivot lies near the bottom of the picture, so the fire grows upwards from the hearth
        // instead of swelling around its middle.
        stage.Grows(
            stage.Prop(Pictures.Fire.Sprite.WithPivot(0.5f, 0.05f), Hearth, size: 2.8f).Animated(Motions.Breathe),
            Sounds.Whoosh,
            from: 0.3f
        );
        // LogPile has five places and is read by round index, so a sixth round would need a sixth
        // place. The first log lands at (3.35, -0.95).
        stage.Earns(round => stage.Prop(Pictures.Log, Hearth + LogPile[round.Index], size: 0.85f), Sounds.Drop);
        stage.Reunites(
            round => Holders.Cloud.With(round.Lesson.Shown[0]).Resting(Posture.Floats),
            level: 1.9f,
            step: 1.95f,
            size: 1.85f
        );
        // Uses the same step as the row of clouds above, so each answer stands under the word it
        // rhymes with.
        stage.Reunites(round => round.Answer, level: -3.8f, step: 1.95f, size: 1.7f);
    }
}
