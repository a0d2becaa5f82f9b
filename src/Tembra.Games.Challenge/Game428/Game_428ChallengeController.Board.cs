namespace Tembra.Games.Challenge.Game428;

// The board: pieces whose open sides meet form chains that grow from the animal, until one reaches the goal.
public sealed partial class Game_428ChallengeController
{
    /// <summary>
    /// How much of the last square the animal crosses, so that it stands beside its goal and not on it.
    /// </summary>
    private const float StepToGoal = 0.1f;

    /// <summary>From the middle of the nest to the duck that goes ashore and sits in it.</summary>
    private static readonly Vector2 IntoNest = new(0, 0.35f);

    // The grid's size in cells, the side of a cell, and its middle.
    public required int _width;
    public required int _height;
    public required float scalingfactor;
    public required SceneObject gridPos;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<OppPuzzelData> puzzelData;
    public required ParticleEmitter puzzlePieceSparkle;
    public float timeToHightlight = 1.2f;

    public Game_428MyGrid<GridData> grid = null!;

    /// <summary>The cell from which a piece was last lifted.</summary>
    public Cell previousCords;

    /// <summary>The sparkle has played since the last pick-up.</summary>
    public bool firstPieceAdded;

    private bool pathCompleted;
    private List<Vector2> pathpoints = [];

    private readonly List<ConnectionsData> cd = [];

    private OppPuzzelData Puzzle => puzzelData[ChallengeId - 1];
    private IEnumerable<SceneObject> PlacedPieces =>
        grid.Cells.Select(cell => grid.GetValue(cell)?.puzzelPiece).OfType<SceneObject>();

    /// <param name="shouldCreate">Whether a copy is placed, as of a piece from the tray.</param>
    public void AddPuzzlePiece(GridData gd, SceneObject pieceXForm, bool shouldCreate)
    {
        var source = pieceXForm.Require<Game_428InteractionManager>();
        gd.puzzelPiece = shouldCreate ? source.CopyForBoard() : pieceXForm;
        gd.puzzelPiece.Position = grid.GetWorldPos(gd.Cell);
        gd.SetGridObjData(source.god);
        Highlight(true, gd);
        CheckForConnectivity(gd, lockConnection: default);
        CheckForBriefHighlight(gd);
    }

    public void RemovePuzzlePiece(Vector2 piecePos, bool destroyPiece)
    {
        previousCords = grid.GetXY(piecePos);
        var gd = grid.GetValue(previousCords)!;
        RemoveIfInConnecteds(gd);
        if (destroyPiece)
            gd.puzzelPiece?.Destroy();
        gd.puzzelPiece = null;
        gd.ClearGridObjData();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        grid = new(_width, _height, scalingfactor, gridPos.Position - new Vector2(_width, _height) * scalingfactor / 2);
    }

    private void ResetBoard()
    {
        cd.Clear();
        pathCompleted = false;
        foreach (var piece in PlacedPieces)
            piece.Destroy();
        foreach (var cell in grid.Cells)
            Lay(cell, GridDataType.Empty);
        Lay(Puzzle.sourceCords, GridDataType.Source);
        Lay(Puzzle.destinationCords, GridDataType.Destination);
        foreach (var (cell, obstacle) in Puzzle.obstacles.Zip(Puzzle.obstaclesXform))
        {
            Lay(cell, GridDataType.Obstacle);
            obstacle.Active = grid.GetValue(cell) is not null;
        }
        Puzzle.sourceXform.Active = Puzzle.destinationXform.Active = Puzzle.SunBurstXfrom.Active = true;

        void Lay(Cell cell, GridDataType type) => grid.SetValue(cell, new GridData(cell).SetGridData(type));
    }

    private static void Highlight(bool isLoose, params IEnumerable<GridData> cells)
    {
        foreach (var cell in cells)
            cell.puzzelPiece?.Require<Game_428InteractionManager>().SwitchHighlight(isLoose);
    }

    private IEnumerable<(Cell Direction, GridData Neighbour)> Around(GridData gd) =>
        from direction in Cell.Directions
        let neighbour = grid.GetValue(gd.Cell + direction)
        where neighbour is not null
        select (direction, neighbour);

    /// <param name="lockConnection">The side by which the search has come.</param>
    private void CheckForConnectivity(GridData gd, Cell lockConnection)
    {
        if (pathCompleted)
            return;
        foreach (var (direction, neighbour) in Around(gd))
            if (direction != lockConnection && gd.GetGridObjDataOpenDirections(direction))
                CheckForBlockType(gd, neighbour, direction);
    }

    private void CheckForBlockType(GridData gd, GridData newGD, Cell checkDirection)
    {
        var back = checkDirection.GetOppositDirection();
        if (!newGD.GetGridObjDataOpenDirections(back))
            return;
        if (newGD.isSource)
        {
            newGD.SetGridObjDataOpenDirections(false, back);
            cd.Add(new([]));
            Join(cd[^1].gds, gd, checkDirection);
        }
        else if (newGD.isPlacable)
        {
            // The searches may add chains meanwhile.
            for (int index = 0; index < cd.Count; index++)
            {
                var chain = cd[index].gds;
                if (chain.Contains(newGD) && !chain.Contains(gd))
                    Join(chain, gd, checkDirection);
                if (chain.Contains(gd) && !chain.Contains(newGD))
                    Join(chain, newGD, back);
            }
        }
        else if (newGD.isDestination && !pathCompleted && ChainsWith(gd) is [var path, ..])
        {
            pathpoints =
            [
                .. path.Select(step => step.Cell)
                    .Prepend(Puzzle.sourceCords)
                    .Append(newGD.Cell)
                    .Select(grid.GetWorldPos),
            ];
            pathpoints[^1] =
                ChallengeId == DuckChallenge
                    ? pathpoints[^1] + IntoNest
                    : Vector2.Lerp(pathpoints[^2], pathpoints[^1], StepToGoal);
            CorrectAnswerGiven();
            Log.Info("Path succesfully created");
        }
    }

    private void Join(List<GridData> chain, GridData gd, Cell lockConnection)
    {
        chain.Add(gd);
        PlayPuzzlePieceParticleSystem(gd);
        Highlight(false, gd);
        CheckForConnectivity(gd, lockConnection);
    }

    /// <summary>A piece that has joined nothing makes the ends of chains beside it flash.</summary>
    private void CheckForBriefHighlight(GridData gd)
    {
        if (IsConnected(gd))
            return;
        foreach (var (_, neighbour) in Around(gd).Where(side => IsConnected(side.Neighbour)))
            neighbour.puzzelPiece!.Require<Game_428InteractionManager>().SwitchHighlightForBreafMoment();
    }

    private bool IsConnected(GridData gd) => ChainsWith(gd).Count > 0;

    private List<List<GridData>> ChainsWith(GridData gd) =>
        [.. cd.Select(chain => chain.gds).Where(chain => chain.Contains(gd))];

    private void RemoveIfInConnecteds(GridData gd)
    {
        foreach (var chain in ChainsWith(gd))
        {
            int cut = chain.IndexOf(gd);
            Highlight(true, chain.Skip(cut + 1));
            chain.RemoveRange(cut, chain.Count - cut);
            if (cut > 0)
                continue;
            RemoveFromCdList(gd);
            cd.Remove(new(chain));
        }
        Highlight(false, cd.SelectMany(chain => chain.gds));
    }

    /// <summary>Lets the animal's cell start a chain again on the side where this one began.</summary>
    private void RemoveFromCdList(GridData gd)
    {
        foreach (var (direction, neighbour) in Around(gd))
            if (neighbour.isSource && gd.GetGridObjDataOpenDirections(direction))
                neighbour.SetGridObjDataOpenDirections(true, direction.GetOppositDirection());
    }

    private void PlayPuzzlePieceParticleSystem(GridData gd)
    {
        if (firstPieceAdded)
            return;
        (firstPieceAdded, puzzlePieceSparkle.Owner.Position) = (true, grid.GetWorldPos(gd.Cell));
        puzzlePieceSparkle.Play();
    }
}
