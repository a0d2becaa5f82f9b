using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game026;

/// <summary>
/// At the campsite, each letter that the child finds sends one more animal to sleep, until all is quiet.
/// </summary>
public sealed class Game026Scene() : ChallengeScene(26, Setting.Campsite, new LetterNames(level: 1))
{
    private const string Letters = "Letters";
    private const string Highlights = "Highlights";
    private const float LetterSize = 1.5f;

    private static Sprite Blanket(int number) =>
        Drawn.Sprite(
            $"blanket {number}",
            s =>
            {
                s.Bold(Curve("M-64 4Q-70-56-20-58H30Q70-52 64 4Z"), Paints.Bright(number), 6);
                s.Flat(Star(-28, -26, 11) + Star(4, -34, 9) + Star(34, -20, 11), Paints.Linen);
                s.Line("M30-112H48L30-94H48M56-142H80L56-118H80", Ink.White, 5);
            }
        );

    protected override Line Story =>
        new(
            "It is nap time. A letter helps each animal fall asleep.",
            "Es hora de la siesta. Cada letra ayuda a dormir a un animal."
        );

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_026_OverrideScript());
        stage.Options(
            new()
            {
                On = Holders.Cloud,
                Size = new(3.2f),
                Layout = Layout.Arc(y: 1, rise: 1.2f),
                Motion = Motions.Bob,
                Children = [],
            }
        );
        Relabel(stage);
        (stage.ClearsForEnding, stage.OpensOnCover) = (false, false);

        Thing[] campers = [Pictures.Hedgehog, Pictures.Squirrel, Pictures.Rabbit, Pictures.Owl, Pictures.Beaver];
        var beds = stage.Each(round => new Vector2(stage.InRow(round, step: 2), -3.5f));
        var animals = stage.Each(round =>
            stage.Standing(campers[round.Index], beds[round.Index], size: 1.5f).Animated(Motions.Breathe)
        );
        stage.Earns(round => stage.Prop(Blanket(round.Index), beds[round.Index], order: 1), Sounds.Magic);
        foreach (var (round, animal) in stage.Rounds.Zip(animals))
            round.Correct.Before.Play(animal, Motions.Hop);
        stage.Ending.Speech.Say(
            new Line("Hush! They are all asleep. Thank you!", "¡Silencio! Ya están dormidos. ¡Gracias!")
        );
    }

    /// <summary>The clouds stay blank, and their letters and highlights are changed by label.</summary>
    private static void Relabel(Stage stage)
    {
        var library = new SpriteLibrary();
        var options = stage.Rounds.SelectMany(round => round.Options).ToList();
        foreach (var choice in options.Select(option => option.Choice).DistinctBy(Label))
            library
                .Add(Letters, Label(choice), choice.Picture.Fitted(2 * LetterSize, LetterSize))
                .Add(
                    Highlights,
                    Label(choice),
                    Lettering.Of(Label(choice), Palette.Green).Fitted(2 * LetterSize, LetterSize)
                );
        options.ForEach(option => option.Data.optionSprite = option.Look!.Holder);
        var places = stage.Rounds[0].Options;
        var handler = stage.Rig.Root.Add(
            new LetterHandler
            {
                letterSprite = [.. places.Select(option => Layer(option, Letters, order: 1))],
                letterHighlight = [.. places.Select(option => Layer(option, Highlights, order: 2))],
                letterHolder =
                [
                    .. places
                        .Select((_, place) => stage.Each(round => Label(round.Options[place].Choice)))
                        .Select(labels => new LetterStringHolder(labels, labels)),
                ],
            }
        );
        foreach (var round in stage.Rounds)
        {
            round.Prepare(() =>
                Array.ForEach(handler.letterHighlight, highlight => highlight.Owner.Picture().Alpha = 0)
            );
            round
                .Correct.Before.Signal(
                    () => stage.Game.Fade(handler.letterHighlight[stage.Game.ansId].Owner, 1),
                    "light the letter"
                )
                .Effect(Fx.Sparkle, round.Right.Home);
        }

        SpriteResolver Layer(StagedOption option, string category, int order)
        {
            var layer = stage.Prop(
                option.Choice.Picture,
                option.Object.Position - Vector2.UnitY * 0.1f,
                parent: option.Object,
                order: order
            );
            layer.Add(new FadesWith { Leader = option.Object.Picture() });
            return layer.Add(
                new SpriteResolver
                {
                    Library = library,
                    Category = category,
                    Label = Label(option.Choice),
                }
            );
        }
    }

    private static string Label(Choice choice) => $"{choice.Value}";
}
