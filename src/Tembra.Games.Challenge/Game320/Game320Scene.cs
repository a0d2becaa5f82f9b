/*
 * Stages the pond round three lily pads, and one index ties everything together: pad, ripple, frog
 * and option bubble at the same place belong to one another. Build makes the ripples and frogs for
 * the controller first, then hangs the options above the pads and links each one to its frog.
 * Asking a question starts the ripples. A correct answer makes the matching frog croak and hop,
 * then pops the bubble.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.WordCards;

namespace Tembra.Games.Challenge.Game320;

/// <summary>
/// At the pond, three frogs each think that a word means something else, and the child reads it for them.
/// </summary>
public sealed class Game320Scene() : ChallengeScene(320, Setting.Pond, new ReadTheWord(level: 2))
{
    /// <summary>
    /// The order of these places is the order of the options, so a round can have three options at
    /// most. A fourth would find no frog.
    /// </summary>
    private static readonly Vector2[] Pads = [new(-3, -2.85f), new(0, -3.2f), new(3, -2.85f)];

    private static readonly Sprite Rings = SeaArt.Ripples(98, 36);

    private static readonly Sprite Pad = Drawn.Sprite(
        "floating lily pad",
        s =>
            s.Bold(
                Forms.Oval(0, 0, 88, 32) - Forms.Polygon(30, 6, 96, 12, 70, 36),
                new Ink(Palette.Green).Dark(0.15f),
                4
            )
    );

    public override Sprite Icon => Pictures.Frog;

    protected override Line Story => new("These frogs are learning to read!", "¡Estas ranas están aprendiendo a leer!");

    /// <summary>Frogs sit on the stage, so one would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Frog);

    protected override void Build(Stage stage)
    {
        Array.ForEach(Pads, pad => stage.Prop(Pad, pad, order: -3));
        var game = stage.Controller(
            new Game_320_ChallengeControllerOverride
            {
                ripple = Array.ConvertAll(
                    Pads,
                    pad => stage.Prop(Rings, pad, order: -4).Animated(Motions.Breathe).Hidden()
                ),
                Frog = Array.ConvertAll(Pads, pad => stage.Prop(Pictures.Frog, pad + new Vector2(0, 0.6f), size: 1.5f)),
            }
        );
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new(0, 2.9f), new(5, 3)),
                Motion = Motions.Bob,
            }
        );
        // The bubbles float 2.8 above the pads, which is 2.2 above the frogs, so each word seems
        // to be its frog's thought.
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(2.6f),
                Layout = Layout.At([.. Pads.Select(pad => pad + new Vector2(0, 2.8f))]),
                Motion = Motions.Bob,
            }
        );
        stage.Reunites(stage.WordCard, level: -1.15f, step: 1.9f);
        foreach (var round in stage.Rounds)
        {
            foreach (var (place, option) in round.Options.Index())
            {
                // Ids count from 1 while places count from 0, so the frog at index 0 goes with
                // option 1.
                option.Data.optionId = place + 1;
                // A tap on the frog counts for its bubble too, since a child may well tap the
                // animal and not the word.
                round.AlsoTappedOn(option, game.Frog[place]);
            }
            round.Question.Before.Signal(game.RippleOn);
            // The right option's index among the options picks the frog, so the one that hops is
            // the one under the right word.
            round.Correct.Before.Sound(Sounds.Ribbit).Play(game.Frog[round.Options.IndexOf(round.Right)], Motions.Hop);
            // The burst is placed at the option's home, and the short wait lets the pop finish
            // before play goes on.
            round
                .Correct.After.Effect(Fx.Pop, round.Right.Home, 2)
                .Signal(game.FadeCorrectOptionSprite)
                .Sound(Sounds.Pop)
                .Wait(0.3);
        }
    }
}
