/*
 * Builds the pond game, in which four leaves carry letters and the duck's bubble shows the one to
 * match. The options are laid out before the controller is made, because its splashes and groups
 * are taken from each round's leaves. Signals then drive the controller: it loads the leaves
 * before a question and sinks them once the round is solved. Unite completes the pair in the
 * bubble.
 */
using Tembra.Games.Challenge.Sets.FloatingLetters;

namespace Tembra.Games.Challenge.Game469;

/// <summary>
/// At the pond, the child finds a letter's partner on the floating leaves, which then sink with a splash.
/// </summary>
public sealed class Game469Scene() : ChallengeScene(469, Setting.Pond, new UpperAndLowerCase(level: 4))
{
    public override Sprite Icon => Pictures.Duck;

    protected override Line Story => new("Letters are floating on the pond!", "¡Hay letras flotando en el estanque!");

    protected override void Build(Stage stage)
    {
        // The leaves go down together as a group after the answer, so the wrong ones must not fade
        // before that.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        var bubbles = stage.Subjects(
            new() { On = Holders.SpeechBubble, Area = Bounds.Around(new(-0.5f, 1.8f), new(3.4f, 2.8f)) }
        );
        var duck = stage.Standing(Pictures.Duck, new Vector2(-2.9f, -1.1f), size: 1.9f);
        duck.Picture().FlipX = true;
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.LilyPad,
                Layout = Layout.Row(y: -2.8f, width: 9.6f),
                Motion = Motions.Bob,
                FreshEachRound = true,
            }
        );
        var game = stage.Controller(
            new Game_469_ChallengeController
            {
                letterParticles = stage.Each(round => new LetterParticles([
                    .. round.Options.Select(option => Fx.Splash.At(option.Home)),
                ])),
                optionsParents = stage.Each(FloatingLettersController.Gathered),
            }
        );
        stage.Every(round => round.Question.Before).Signal(game.LoadCurrentOptions).Sound(Sounds.Quack);
        // Each round is paired with its own group of leaves by position, so both sequences must
        // keep round order.
        foreach (var (round, leaves) in stage.Rounds.Zip(game.optionsParents))
            round
                .Solved.After.Signal(game.SinkAllOptions)
                .Move(leaves, new Vector2(0, -0.4f), 0.8)
                .Wait(0.7)
                .Sound(Sounds.Splash)
                .Play(duck, Motions.Hop)
                .Wait(0.5);
        foreach (var (round, bubble) in stage.Rounds.Zip(bubbles))
            Unite(stage, round, bubble[0]);
        stage.Exhibits(stage.Each(round => Holders.LilyPad.With(Partners(round))), new Vector2(0, -2.8f), step: 1.9f);
        // The chicks line up to the right of the duck, at x = 0.6, 1.45, 2.3 and so on.
        stage.Earns(
            round => stage.Standing(Pictures.Chick, new Vector2(0.6f + 0.85f * round.Index, -1.1f), size: 0.75f),
            Sounds.Chirp
        );
    }

    /// <summary>The letter that was found joins its partner in the duck's bubble, the capital on the left.</summary>
    private static void Unite(Stage stage, StagedRound round, SpriteRenderer bubble)
    {
        var letter = $"{round.Right.Choice.Value}";
        // A capital equals its own upper case and goes left: "B" gives -1 and lands 0.45 left of
        // the middle, "b" gives 1 and lands as far to the right.
        var side = letter == letter.ToUpperInvariant() ? -1 : 1;
        // Measured while the bubble still has its first sprite, so that the picture of the pair
        // can be fitted to the same size.
        var size = bubble.LocalBounds.Size;
        var place = stage
            .Prop(
                round.Right.Choice.Picture,
                bubble.Owner.Position + new Vector2(0.45f * side, 0.2f),
                size: 1.4f,
                round.Group
            )
            .Hidden();
        var both = Holders.SpeechBubble.With(Partners(round)).Fitted(size.X, size.Y);
        // The sprite is swapped only when the gap is filled; until then the bubble shows the
        // question alone.
        round.FillsGap(() => bubble.Sprite = both, at: place);
    }

    private static Sprite Partners(StagedRound round)
    {
        // Either case gives the same pair: "b" and "B" both become "Bb".
        var letter = $"{round.Right.Choice.Value}";
        return Lettering.Of(letter.ToUpperInvariant() + letter.ToLowerInvariant());
    }
}
