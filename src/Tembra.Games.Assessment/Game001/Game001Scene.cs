using Tembra.Art.Sketching;
using Tembra.Games.Assessment.Shared;

namespace Tembra.Games.Assessment.Game001;

/// <summary>On the beach, the child finds the thing that does not belong, and it is tidied away into a bag.</summary>
public sealed class Game001Scene() : CheckUpScene(1, Setting.Beach, new OddOneOut(level: 1))
{
    private static readonly Sprite Bag = Drawn.Sprite(
        "beach bag",
        s =>
        {
            var cloth = Forms.Polygon(-104, -70, 104, -70, 86, 84, -86, 84).Rounded(10);
            s.Shadow(0, 94, 110);
            s.Bold(Forms.Tube("M-56-70C-56-160 56-160 56-70", 12), new Ink(Palette.Wood), 2);
            s.Bold(cloth, new Ink(Palette.Teal), 9);
            using (s.Within(cloth))
                s.Line("M-120-16H120M-120 36H120", Ink.White, 18);
            s.Bold(Forms.Oval(0, -76, 112, 18), new Ink(Palette.Teal).Dark(0.5f), 0);
        }
    );

    protected override Line Story => new("Let's tidy up the beach!", "¡Vamos a ordenar la playa!");

    public override Sprite Icon => Bag;

    protected override void Build(Stage stage)
    {
        var bag = stage.Prop(Bag, new Vector2(0, -2.55f), order: -5);
        var game = stage.Controller(
            new EE_001_OverideScript
            {
                targetObject = new SceneObject("Opening", bag) { LocalPosition = new Vector2(0, 0.9f) },
                wooshSound = Sounds.Whoosh,
                trash = Sounds.Thud,
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Bubble,
                Layout = Layout.Arc(y: 0.7f, rise: 1.1f),
                Motion = Motions.Bob,
            }
        );
        foreach (var option in stage.OptionObjects())
            option.Add(new TransformAnimation { speed = 7 });
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = true;
        stage.RevealOptions = game.FadeParticularOpp;
        foreach (var round in stage.Rounds)
            round.Correct.End = game.SendObjTotheBag;
    }
}
