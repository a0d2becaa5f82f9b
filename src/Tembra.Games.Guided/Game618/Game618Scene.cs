namespace Tembra.Games.Guided.Game618;

/// <summary>In the glade, the child conjures missing letters out of magic hats.</summary>
public sealed class Game618Scene() : GuidedScene(618, Setting.MushroomGlade, new MissingLetter(level: 4))
{
    public override Sprite Icon => Pictures.TopHat;

    protected override Line Story =>
        new("The magic hats have hidden some letters!", "¡Los sombreros mágicos escondieron unas letras!");

    protected override void Build(Stage stage)
    {
        var (word, withGaps) = stage.SharedSubjects(
            new()
            {
                Area = new(new(-4.4f, 0.9f), new(4.4f, 3.5f)),
                HolderApart = true,
                OnLine = true,
            }
        )[1];
        word.Alpha = 0;
        var game = stage.Controller(
            new Override_GP_Game_618_ChallengeController
            {
                tutorialId = 2,
                continuouslyOptionRotationId = 0,
                doScale = true,
                wordObject = word,
                partOfWordSprite = withGaps,
                fullWordSprite = stage.Each(round =>
                    Whole(round.Lesson.Passage![stage.Language], withGaps[round.Index].Size)
                ),
            }
        );
        stage.FramedOptions(
            game,
            FrameProps.MagicHat,
            new() { Size = new(3.3f), Layout = Layout.Row(-3.7f, width: 9.6f) with { Anchor = 0 } },
            OptionPart.Picture
        );
        foreach (var option in stage.Rounds.SelectMany(round => round.Options))
            option.Data.optionSprite = option.Look!.Bare;
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectOption);
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Every(round => round.Question.Before).Signal(() => game.FadeWord(WordFade.In), "show the word");
        stage.Every(round => round.Correct.Before).Signal(game.ChangeTopWord).Sound(Sounds.Magic).Wait(0.8);
    }

    private static Sprite Whole(string word, Vector2 room) => Lettering.Of(word).Fitted(room.X, room.Y);
}
